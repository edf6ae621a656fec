/** Inviting friends, and what they bring. */
export { ReferralRewardBanner } from './ReferralRewardBanner';
export { rewardText } from './rewardText';
export { SwapsCount } from './SwapsCount';
export {
  selectOwnPromise,
  selectReferralAccount,
  selectReferralProgramCampaign,
  selectReferralProgramLoading,
  selectReferralRewardGuideVisible,
} from './slice';
export { selectReferralCampaignSummary, selectReferralCampaignSummaryLoading } from './summarySlice';
export { useOnReward } from './useOnReward';
export { useReferralPromise } from './useReferralPromise';
export { useSenderOfAddress } from './useSenderOfAddress';
