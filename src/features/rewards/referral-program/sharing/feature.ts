/*
 * Bundles the sharing slice with its saga, wrapped in untilLogout, so that both are added to the
 * store together.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchReferralSharing } from './routine';
import { referralSharing } from './slice';

export const referralSharingFeature: Feature = {
  slices: [referralSharing],
  routines: { watchReferralSharing: untilLogout(watchReferralSharing) },
};
