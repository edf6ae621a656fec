/*
 * Finds the first obstacle in a fixed order: no user yet, unsupported currency, closed deposits,
 * then verification, so nobody is asked to verify for a wallet that is refused anyway.
 */
import { useCurrentUser } from '@/core/session';
import { checkWalletItemClickEnabled, useCheckIsOperationDisabled } from '../../../dashboard/wallets/rules';
import { isVerifiedForFiatWallet } from './isVerifiedForFiatWallet';

export type Obstacle = 'requesting' | 'unsupported' | 'closed' | 'verification';

/** What keeps somebody from paying this money in; nothing when they can go on. */
export function useObstacle(currency: string): Obstacle | undefined {
  const user = useCurrentUser();
  // Asked before the first return, since hooks may not be skipped between renders.
  const isClosed = useCheckIsOperationDisabled()('deposit', currency);
  if (!user) return 'requesting';
  if (!checkWalletItemClickEnabled(currency, 'fiat')) return 'unsupported';
  if (isClosed) return 'closed';
  return isVerifiedForFiatWallet(user) ? undefined : 'verification';
}
