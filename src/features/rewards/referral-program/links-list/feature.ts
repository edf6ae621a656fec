/*
 * Bundles the links slice with its watcher saga, which is wrapped in untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchReferralLinksList } from './routine';
import { referralLinksList } from './slice';

export const referralLinksFeature: Feature = {
  slices: [referralLinksList],
  routines: { watchReferralLinksList: untilLogout(watchReferralLinksList) },
};
