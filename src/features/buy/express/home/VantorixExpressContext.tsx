/*
 * Calls useTrade once in the provider and shares the result, so that the components below work on
 * one trade.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { type Trade, useTrade } from './useTrade';

/** What is about to be bought or sold. */
const VantorixExpressContext = createContext<Trade | undefined>(undefined);

export const VantorixExpressContextProvider = ({ children }: { children: ReactNode }) => (
  <VantorixExpressContext value={useTrade()}>{children}</VantorixExpressContext>
);

export function useExpressTrade() {
  // Outside the provider the context is undefined; throwing here spares callers that check.
  const trade = useContext(VantorixExpressContext);
  if (!trade) throw new Error('No trade stands around this');
  return trade;
}
