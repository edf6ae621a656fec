/*
 * Bundles the profile's slice with its watcher, which is wrapped in untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchMerchantProfile } from './routine';
import { merchantProfile } from './slice';

export const merchantProfileFeature: Feature = {
  slices: [merchantProfile],
  routines: { watchMerchantProfile: untilLogout(watchMerchantProfile) },
};
