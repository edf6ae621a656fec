/*
 * Joins the two slices of the referral programme with their routines. Account and summary belong
 * to a user and are bound to the session; the campaign is also there for strangers.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchReferralAccount, watchReferralCampaignSummary, watchReferralProgram } from './routine';
import { referralProgram } from './slice';
import { referralCampaignSummary } from './summarySlice';

export const referralProgramFeature: Feature = {
  slices: [referralProgram, referralCampaignSummary],
  routines: {
    watchReferralProgram,
    watchReferralAccount: untilLogout(watchReferralAccount),
    watchReferralCampaignSummary: untilLogout(watchReferralCampaignSummary),
  },
};
