import type { LozengeVariant } from '@/ui/base/props';

interface Look {
  lozenge: LozengeVariant;
  /** For the kit's `Status`. */
  kit: string;
}

const WAITING: Look = { lozenge: 'warning-light', kit: 'pending' };
const RUNNING: Look = { lozenge: 'info-light', kit: 'running' };
const DONE: Look = { lozenge: 'success-light', kit: 'completed' };
const FAILED: Look = { lozenge: 'danger-light', kit: 'failed' };
const OVER: Look = { lozenge: 'cancel-light', kit: 'error' };

/** How deposits of coins and money stand: the same word has the same colour for both. */
const looks: Record<string, Look> = {
  pending: WAITING,
  ready: WAITING,
  awaiting: WAITING,
  locked_due_to_unverified_ownership: WAITING, // for a proof

  informed: RUNNING,
  verifying: RUNNING,
  ownership_verifying: RUNNING,
  locked: RUNNING, // our team looks at it
  reflect_data_pending: RUNNING,
  refunding: RUNNING,

  processed: DONE,
  approved: DONE,
  verified: DONE,
  refunded: DONE,

  cancelled: OVER,
  expired: OVER,
};

const lookOf = (status: string) => (Object.hasOwn(looks, status) ? looks[status] : undefined) ?? FAILED;

export const statusType = (status: string) => lookOf(status).lozenge;
export const statusTypeV2 = (status: string) => lookOf(status).kit;
