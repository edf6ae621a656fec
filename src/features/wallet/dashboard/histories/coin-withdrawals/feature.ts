/*
 * Joins the history's slice with the routine that loads and follows it, which runs until logout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchCoinWithdrawalHistory } from './routine';
import { coinWithdrawalHistory } from './slice';

export const coinWithdrawalHistoryFeature: Feature = {
  slices: [coinWithdrawalHistory],
  routines: { watchCoinWithdrawalHistory: untilLogout(watchCoinWithdrawalHistory) },
};
