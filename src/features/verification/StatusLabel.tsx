/*
 * Turns a verification status into a coloured, translated label; the colour comes from a table,
 * the text from the key status_ plus the status.
 */
import { translate } from '@/i18n';
import type { LozengeVariant } from '@/ui/base/props';
import { Lozenge } from '@/ui/classic/Lozenge';

const VARIANTS: Record<string, LozengeVariant> = {
  empty: 'cancel-light',
  unverified: 'cancel-light',
  not_uploaded: 'cancel-light',
  peer_certify_pending: 'cancel-light',
  verified: 'success-light',
  temporarily_verified: 'success-light',
  peer_certified: 'success-light',
  verifying: 'warning',
  pending: 'warning',
  rejected: 'danger',
  peer_uncertified: 'danger',
  permanently_rejected: 'danger',
};
/**
 * A status outside the table still gets a neutral colour, but its label needs a translation of its
 * own.
 */
export const lozengeStatus = (status: string): LozengeVariant => VARIANTS[status] ?? 'info-light';

/** How a check stands, in a word. */
export const StatusLabel = ({ status = 'empty' }: { status?: string }) => (
  <Lozenge variant={lozengeStatus(status)}>{translate(`status_${status}`)}</Lozenge>
);
