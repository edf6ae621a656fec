import type { FiatDeposit } from '../records';
import { canRetry } from './paymentFailed';

/** What the user can do with a deposit now; nothing while it is others' turn. */
export function nextStepOf(fiatDeposit: FiatDeposit, remittanceReady: boolean) {
  const { status, cancellable } = fiatDeposit;
  if (status === 'processed') return 'goOn';
  if (status === 'locked_due_to_unverified_ownership') return 'proveOwnership';
  if (canRetry(fiatDeposit)) return 'retry';
  return (status === 'ready' ? remittanceReady : cancellable) ? 'pay' : undefined;
}
