/*
 * Shares the state of the add-liquidity screen: which dialogs are open, how the user pays, and the
 * count that calls the suggested range back. Every setter writes one key through updateKey, and
 * whoever uses the hook gets values and setters in one object.
 */
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { useContextState } from '@/core/hooks';
import { LIQUIDITY_TYPES, type LiquidityType } from './constants';

const closed = {
  /** Each time that somebody wants the suggested range back it is one more. */
  forceUpdateCount: 0,
  /** The last look is open. */
  confirming: false,
  token0SelectDialogOpened: false,
  token1SelectDialogOpened: false,
  settingsDialogOpened: false,
  liquidityType: LIQUIDITY_TYPES.BOTH as LiquidityType,
};

const useScreenState = () => {
  const { values, updateKey } = useContextState(closed);
  // Keeps the same object until a value changes, so that a render of the provider alone does not
  // render every consumer again.
  return useMemo(
    () => ({
      ...values,
      // A count, not a flag: asking a second time is a change again.
      increaseForceUpdateCount: () => updateKey('forceUpdateCount', values.forceUpdateCount + 1),
      setConfirming: (isOpen: boolean) => updateKey('confirming', isOpen),
      setToken0SelectDialogOpened: (isOpen: boolean) => updateKey('token0SelectDialogOpened', isOpen),
      setToken1SelectDialogOpened: (isOpen: boolean) => updateKey('token1SelectDialogOpened', isOpen),
      setSettingsDialogOpened: (isOpen: boolean) => updateKey('settingsDialogOpened', isOpen),
      setLiquidityType: (type: LiquidityType) => updateKey('liquidityType', type),
    }),
    [values, updateKey],
  );
};

const AmmPositionCreateContext = createContext<ReturnType<typeof useScreenState> | null>(null);

/** What is open on the form's screen, and with what its user pays. */
export const AmmPositionCreateContextProvider = ({ children }: { children: ReactNode }) => (
  <AmmPositionCreateContext value={useScreenState()}>{children}</AmmPositionCreateContext>
);

export function useAmmPositionCreate() {
  // The context's default is null, which is how a use outside the provider is noticed.
  const state = useContext(AmmPositionCreateContext);
  if (!state) throw new Error('The add-liquidity form stands in its provider');
  return state;
}
