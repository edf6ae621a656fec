import { useSelector } from 'react-redux';
import { divide } from '@/core/amounts';
import { EventPool, selectCoinAmmExchangeRates, useExternalStore } from '@/core/market';
import type { RootState } from '@/core/store';

/** The liquidity pools as they stand now. */
export const usePoolStates = () => useExternalStore(EventPool.ammPools, ({ states }) => states);

interface Pair {
  sourceCoin: string;
  destinationCoin: string;
}

/** How much of one currency the pools give for one of another; nothing when they do not trade both. */
export const useCalculatedDestinationSwapAmmRate = ({ sourceCoin, destinationCoin }: Pair) =>
  useSelector((state: RootState) => {
    const source = selectCoinAmmExchangeRates(state, sourceCoin.toLowerCase());
    const destination = selectCoinAmmExchangeRates(state, destinationCoin.toLowerCase());
    return source && destination ? divide(source, destination) || undefined : undefined;
  });
