/*
 * Bundles the slice and the routine of the withdrawal history, so that the store can add both
 * together.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchFiatWithdrawalHistory } from './routine';
import { fiatWithdrawalHistory } from './slice';

export const fiatWithdrawalHistoryFeature: Feature = {
  slices: [fiatWithdrawalHistory],
  routines: { watchFiatWithdrawalHistory: untilLogout(watchFiatWithdrawalHistory) },
};
