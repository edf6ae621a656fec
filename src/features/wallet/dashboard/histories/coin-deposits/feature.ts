/*
 * Bundles the deposit slice with the saga that loads and updates it, wrapped in untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchCoinDepositHistory } from './routine';
import { coinDepositHistory } from './slice';

export const coinDepositFeature: Feature = {
  slices: [coinDepositHistory],
  routines: { watchCoinDepositHistory: untilLogout(watchCoinDepositHistory) },
};
