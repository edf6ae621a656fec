import { useCurrentUser } from '@/core/session';
import { isKycEligibleStatus } from './isKycEligibleStatus';

/**
 * Whether the user may not trade now: then nobody sees their offers, also those that are on. Until the servers have said
 * how something stands, nothing is said about it.
 */
export function useOutOfSight() {
  const user = useCurrentUser();
  if (!user) return false;
  const { status, is_in_blacklist, phone_number_status: phone, doc_status: documents } = user;
  const isProven = (!phone || phone === 'verified') && (!documents || isKycEligibleStatus(documents));
  return status === 'banned' || is_in_blacklist === true || !isProven;
}
