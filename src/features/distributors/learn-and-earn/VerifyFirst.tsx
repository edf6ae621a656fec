import { useSelector } from 'react-redux';
import { selectUserLevel, useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';

/** Asks for the level, which the exchange tells at once when it changes. The record's `kyc_level` follows later. */
export const useIsVerified = () => (useSelector(selectUserLevel) ?? 0) >= 2;

/** Rewards wait until their owner has proven who they are. */
export function VerifyFirst() {
  const isVerified = useIsVerified();
  return useIsLoggedIn() && !isVerified ? translate('need_verify_to_receive_reward') : null;
}
