/** The way to a reward, step by step. */

export { getCurrentStep, hasKycStep } from './currentStep';
export { FirstTradeBonusGuide, useFirstTradeBonusGuide } from './first-trade-bonus/FirstTradeBonusGuide';
export { selectFirstTradeBonusCampaign } from './first-trade-bonus/slice';
export { ownProof } from './ownProof';
export { ReferralRewardGuide } from './ReferralRewardGuide';
export { ShowRefereeRewardGuideButton } from './ShowRefereeRewardGuideButton';
export { useReferralRewardGuide } from './useReferralRewardGuide';
