/*
 * Pairs the withdrawal slice with its watching routine, which is wrapped in untilLogout here.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchWithdrawalCreate } from './routine';
import { withdrawalCreate } from './slice';

export const withdrawalCreateFeature: Feature = {
  slices: [withdrawalCreate],
  routines: { watchWithdrawalCreate: untilLogout(watchWithdrawalCreate) },
};
