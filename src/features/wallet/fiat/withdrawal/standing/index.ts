/** How a withdrawal of money stands. A page that shows it has the words of "statuses" and "tradeRoom". */
import { translate } from '@/i18n';
import type { SubPayment } from '../records';

type LozengeClass = 'success' | 'danger' | 'info' | 'cancel' | 'warning';

const classes: Record<string, [ofLozenge: LozengeClass, ofKit: string]> = {
  pending: ['info', 'running'],
  processing: ['info', 'running'],
  delivered: ['success', 'completed'],
  cancelled: ['cancel', 'error'],
  error: ['danger', 'failed'],
};
const classesOf = (status = '') => (Object.hasOwn(classes, status) ? classes[status] : undefined);

export const fiatWithdrawalStatusClass = (status?: string): LozengeClass => classesOf(status)?.[0] ?? 'warning';
/** For the kit's `Status`. */
export const fiatWithdrawalStatusClassV2 = (status?: string) => classesOf(status)?.[1] ?? 'pending';

interface Sent {
  status: string;
  sub_payments?: SubPayment[];
  trade_ref?: string;
}

/** Large amounts leave in parts, and one is at the bank already. */
export const isPartThere = ({ sub_payments = [] }: Sent) => sub_payments.some(({ status }) => status === 'delivered');

/** Another user sends the money, and waits for the owner's release. */
export const isPaidInTrade = ({ trade_ref, status }: Sent) => Boolean(trade_ref) && shouldShowProcessingTime(status);

export function getStatusTitle(withdrawal: Sent) {
  // Only the rest has come back.
  if (['cancelled', 'error'].includes(withdrawal.status) && isPartThere(withdrawal))
    return translate('status_partial_filled');
  // It may be at their bank already: nobody waits for it to be sent while the sender waits for them.
  if (isPaidInTrade(withdrawal)) return translate('status_processing');
  const { status } = withdrawal;
  return translate(status === 'awaiting' ? 'status_fiat_awaiting' : `status_${status}`);
}

const UNDER_WAY = ['awaiting_unconfirmed', 'awaiting', 'processing', 'pending'];
export const shouldShowProcessingTime = (status = '') => UNDER_WAY.includes(status);

/** Others are at work on it at this moment. */
export const checkOpacityAnimationApplicationForStatus = (status = '') => ['awaiting', 'processing'].includes(status);

const icons: Record<string, string> = {
  delivered: 'checkmark-green-circle',
  cancelled: 'info-mute-circle',
  error: 'danger-circle',
};
export const getIconByStatus = (status = '') => (Object.hasOwn(icons, status) && icons[status]) || 'in-progress-circle';

/** For its page, which has the words of "fiatWallet" too. */
export const getPageTitle = (withdrawal: Sent) =>
  translate(
    withdrawal.status === 'awaiting' && !isPaidInTrade(withdrawal)
      ? 'fiat_withdrawal_awaiting_title'
      : 'fiat_withdrawal_order_title',
  );
