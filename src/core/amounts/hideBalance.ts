import type { RootState } from '@/core/store';
import { walletConfigSlice } from './walletConfig';

/** Stands in place of a balance that somebody keeps from looking over their shoulder. */
export const HIDE_BALANCE_STRING = '*'.repeat(16);

export const hideBalance = (state: RootState) => walletConfigSlice.select(state).hideBalance;
export const hideZeroBalance = (state: RootState) => walletConfigSlice.select(state).hideZeroBalance;
