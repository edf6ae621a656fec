/*
 * Bundles the state of the details page with the routine that fills it, for the store.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchWithdrawalCoinDetails } from './routine';
import { withdrawalCoinDetails } from './slice';

export const withdrawalCoinDetailsFeature: Feature = {
  slices: [withdrawalCoinDetails],
  routines: { watchWithdrawalCoinDetails: untilLogout(watchWithdrawalCoinDetails) },
};
