import type { LozengeVariant } from '@/ui/base/props';

const done = ['processed', 'approved', 'delivered', 'verified', 'refunded'];
const failed = ['cancelled', 'rejected', 'illegal', 'error', 'expired'];

/** Deposits and withdrawals stand side by side here: what is over tells by its colour how, all others are under way. */
export function statusLook(status: string): LozengeVariant {
  if (done.includes(status)) return 'success-light';
  return failed.includes(status) ? 'danger-light' : 'warning-light';
}
