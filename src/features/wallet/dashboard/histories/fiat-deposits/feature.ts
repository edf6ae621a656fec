/*
 * Bundles the slice and the routine of the deposit history, so that the store can add both
 * together.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchFiatDepositHistory } from './routine';
import { fiatDepositHistory } from './slice';

export const fiatDepositHistoryFeature: Feature = {
  slices: [fiatDepositHistory],
  routines: { watchFiatDepositHistory: untilLogout(watchFiatDepositHistory) },
};
