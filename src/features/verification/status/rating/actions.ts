/*
 * Defines the actions for sending a rating: the request, whose payload is the rating and whose
 * meta is the callback, and the two outcomes that the saga in routine.ts dispatches.
 */
import { action } from '@/core/store/action';

interface KycRating {
  /** From 1 to 5. */
  score: number;
  feedbackContent: string;
}

const type = (name: string) => `vantorix/account/verify/kyc_rating/${name}`;

/** `onEnd` hears whether the rating has arrived. */
export const submitKycRating = action(
  type('SUBMIT_KYC_RATING'),
  (rating: KycRating, _onEnd?: (hasArrived: boolean) => void) => rating,
  (_, onEnd) => onEnd,
);
export const submitKycRatingSuccess = action(type('SUBMIT_KYC_RATING_SUCCESS'));
export const submitKycRatingError = action<unknown>(type('SUBMIT_KYC_RATING_ERROR'));
