import { action } from '@/core/store/action';

/** Who sent the newcomer, as the server tells it, with the referral code. */
export const setReferralJoinData = action<{ referral_code?: string } & Record<string, unknown>>(
  'vantorix/account/login/SET_REFERRAL_JOIN_DATA',
);
