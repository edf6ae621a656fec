/** Inviting friends, and what they bring. */
export { ReferralRewardBanner } from './ReferralRewardBanner';
