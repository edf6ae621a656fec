/*
 * Names the three actions of a referral code change: the request, its success and its failure with
 * the message that the form shows.
 */
import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/account/referrer/profile/${name}`;

interface ReferralCodeChange {
  referralCode: string;
  /**
   * Runs only after a successful change; a failure leaves the typed text alone.
   */
  successCallback?: () => void;
}

export const updateReferralCode = action<ReferralCodeChange>(type('UPDATE_REFERRAL_CODE'));
export const updateReferralCodeSuccess = action<unknown>(type('UPDATE_REFERRAL_CODE_SUCCESS'));
export const updateReferralCodeError = action<{ message: string }>(type('UPDATE_REFERRAL_CODE_ERROR'));
