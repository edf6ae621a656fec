/*
 * Joins the friend list's slice with the routine that serves its actions, which runs until logout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchReferralCampaignReferralList } from './routine';
import { referralCampaignReferralList } from './slice';

export const referralListFeature: Feature = {
  slices: [referralCampaignReferralList],
  routines: { watchReferralCampaignReferralList: untilLogout(watchReferralCampaignReferralList) },
};
