import { useSelector } from 'react-redux';
import { selectUserLevel, useCurrentUser } from '@/core/session';
import { hasDocumentsToSend } from '@/features/verification/hasDocumentsToSend';
import { translate } from '@/i18n';

/** Asks for the level, which the exchange tells at once when it changes. The record's `kyc_level` follows later. */
export const useIsVerified = () => (useSelector(selectUserLevel) ?? 0) >= 2;

/** Rewards wait until their owner has proven who they are. Nobody is asked for documents that we have, or don't take. */
export function VerifyFirst() {
  const isVerified = useIsVerified();
  const user = useCurrentUser();
  return user && !isVerified && hasDocumentsToSend(user) ? translate('need_verify_to_receive_reward') : null;
}
