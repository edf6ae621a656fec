/*
 * Sorts deposit statuses into colour variants by looking them up in fixed lists.
 */
import type { LozengeVariant } from '@/ui/base/props';

const good = ['processed', 'approved', 'refunded', 'verified'];
const underWay = ['pending', 'ready', 'verifying', 'refunding', 'awaiting'];
const special = ['informed', 'illegal'];

/**
 * Wider than its namesake in isUnderWay.ts: "refunding" counts here as well.
 */
export const isUnderWay = (status: string) => underWay.includes(status);

/** The colour of how a deposit stands. */
export function statusVariant(status: string): LozengeVariant {
  if (good.includes(status)) return 'success-light';
  if (isUnderWay(status)) return 'warning-light';
  // A status in none of the lists, an unknown one included, ends as danger-light.
  return special.includes(status) ? 'info-light' : 'danger-light';
}
