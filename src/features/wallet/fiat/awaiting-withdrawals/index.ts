/** Withdrawals of others that somebody can pay out instead of sending a deposit to the exchange. */
import type { Feature } from '@/core/store';
import { watchAwaitingFiatWithdrawal } from './routine';
import { awaitingFiatWithdrawalsSlice } from './slice';

export { selectAwaitingFiatWithdrawals } from './slice';

export const awaitingFiatWithdrawalsFeature: Feature = {
  slices: [awaitingFiatWithdrawalsSlice],
  routines: { watchAwaitingFiatWithdrawal },
};
