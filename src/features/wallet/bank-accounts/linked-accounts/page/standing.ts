import { translate } from '@/i18n';
import type { LozengeVariant } from '@/ui/base/props';
import type { P2pBankingClient } from '../records';

const DAY = 24 * 3600;
/** So many days before its end a consent can be renewed. */
const SOON = 7;

const looks: Record<string, { key: Parameters<typeof translate>[0]; variant: LozengeVariant }> = {
  pending: { key: 'p2p_banking_account_pending_verification', variant: 'warning-light' },
  verifying: { key: 'p2p_banking_account_being_verification', variant: 'warning-light' },
  verified: { key: 'p2p_banking_account_succeed_verification', variant: 'success-light' },
  verify_failed: { key: 'p2p_banking_account_failed_verification', variant: 'danger-light' },
};

/** The bank has told us of payments, and does so no more. */
export const hasEnded = ({ status, otp_activated }: P2pBankingClient) => status === 'verified' && !otp_activated;

/** Whoever is back from renewing it waits for the check: the old end says nothing any more. */
export const endsSoon = ({ status, otp_activated, consent_expires_at_timestamp: end }: P2pBankingClient, now: number) =>
  Boolean(status !== 'verifying' && otp_activated && end && end - now <= SOON * DAY);

/** How an account stands, in a word or two; nothing for a status that this app doesn't know yet. */
export function standingOf(account: P2pBankingClient): { text: string; variant: LozengeVariant } | undefined {
  if (hasEnded(account)) return { text: translate('p2p_banking_consent_ended'), variant: 'warning-light' };
  const look = looks[account.status];
  return look && { text: translate(look.key) as string, variant: look.variant };
}
