import { useSelector } from 'react-redux';
import { selectIsPhoneNumberVerified } from '@/core/session';
import { inOneText, translate } from '@/i18n';

/** What a trade still waits for while documents are looked at: without a phone number they are not enough. */
export function useReviewNote(text: 'offer_documents_in_review' | 'quick_kyc_in_review') {
  const hasPhone = useSelector(selectIsPhoneNumberVerified);
  return inOneText([translate(text), !hasPhone && translate('documents_phone_missing')]);
}
