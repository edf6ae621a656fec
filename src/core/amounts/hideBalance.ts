import type { RootState } from '@/core/store';

/** Stands in place of a balance that somebody keeps from looking over their shoulder. */
export const HIDE_BALANCE_STRING = '*'.repeat(16);

const walletSettings = (state: RootState) =>
  state.walletConfig as { hideBalance?: boolean; hideZeroBalance?: boolean } | undefined;

export const hideBalance = (state: RootState) => walletSettings(state)?.hideBalance;
export const hideZeroBalance = (state: RootState) => walletSettings(state)?.hideZeroBalance;
