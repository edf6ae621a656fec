import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';

export const isVerified = (user: ReturnType<typeof useCurrentUser>) => Number(user?.kyc_level) >= 2;

/** Rewards wait until their owner has proven who they are. */
export function VerifyFirst() {
  const user = useCurrentUser();
  return user && !isVerified(user) ? translate('need_verify_to_receive_reward') : null;
}
