import { action } from '@/core/store/action';
import type { UserRole } from '../reward-guides/records';
import type { ReferralAccount, ReferralCampaignSummary, ReferralProgramCampaign } from './records';

/** A question to the server, with what can come of it. */
const asking = <Asked, Data>(type: string) => ({
  request: action<Asked>(`vantorix/referral-program/${type}__REQUEST`),
  requestSuccess: action<{ data: Data }>(`vantorix/referral-program/${type}__REQUEST_SUCCESS`),
  requestError: action<{ message: string }>(`vantorix/referral-program/${type}__REQUEST_ERROR`),
});

/** What the user's invitations have brought. */
export const fetchReferralAccountInfo = asking<void, ReferralAccount>('FETCH_REFERRAL_ACCOUNT_INFO');

/** They have brought more: what the page shows stays until the new sums are there. */
export const renewReferralAccountInfo = action('vantorix/referral-program/RENEW_REFERRAL_ACCOUNT_INFO');

/** Asks which invitations the user's country rewards, for strangers the current one. */
export const fetchReferralProgramCampaign = asking<void, ReferralProgramCampaign | null>(
  'FETCH_REFERRAL_PROGRAM_CAMPAIGN',
);

/** How the user stands in a campaign. */
export const fetchReferralCampainSummary = asking<{ campaignId?: number }, ReferralCampaignSummary>(
  'referral-campaign/FETCH_REFERRAL_CAMPAIN_SUMMARY',
);

/** The steps to the reward are shown to somebody as one who invites or as one who was invited, or no longer. */
export const toggleReferralRewardGuideVisible = action<UserRole | false>(
  'vantorix/referralProgram/TOGGLE_REFE_REWARD_GUIDE',
);
