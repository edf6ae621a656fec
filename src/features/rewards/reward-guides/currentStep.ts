import type { ReferralCampaignSummary, ReferralProgramCampaign } from '../referral-program/records';
import type { UserRole } from './records';

export type KycLevel = ReferralProgramCampaign['kyc_level'];

export const isKycLevel2Required = (kycLevel: KycLevel) => kycLevel !== 'phone_verified';

interface Standing {
  kycLevel: KycLevel;
  skipReferrerKyc?: boolean;
  userRole: UserRole;
  /** Absent for strangers. */
  userLevel?: number;
  campaignSummary: Partial<ReferralCampaignSummary>;
}

/** Whether the guide begins with proving who one is. */
export const hasKycStep = ({ kycLevel, skipReferrerKyc, userRole }: Omit<Standing, 'campaignSummary' | 'userLevel'>) =>
  Boolean(kycLevel) && !(userRole === 'referrer' && skipReferrerKyc);

/** Counted from 1, over the steps that are shown. Past the last one everything is done. */
export function getCurrentStep(standing: Standing) {
  const { kycLevel, userRole, userLevel = 0, campaignSummary } = standing;
  const isFirst = !hasKycStep(standing);
  if (!isFirst && userLevel < (isKycLevel2Required(kycLevel) ? 2 : 1)) return 1;
  const trading = isFirst ? 1 : 2;
  const own = userRole === 'referee' && campaignSummary.current_user_as_referee_operation;
  const hasTraded =
    own && Number(own.trade_volume_in_usdt) >= Number(own.trade_volume_target1_required_trade_volume_in_usdt);
  return hasTraded ? trading + 2 : trading;
}
