/*
 * Compares what has come in for a charge with what was asked, in the coin being paid with, and
 * shows at most one note.
 */
import { subtract } from '@/core/amounts';
import { translate } from '@/i18n';
import { Alert } from '@/ui/components/Alert';
import { amountIn, amountText, missingAmount, payingCoin } from './amounts';
import type { MerchantCharge } from './records';
import { isPaidOrOver } from './steps';

/** What has come in, when that is not exactly what was asked for: too little, too much, or too late. */
export function ReceivedNote({ charge }: { charge: MerchantCharge }) {
  const received = Number(charge.received_coin_amount);
  const coin = payingCoin(charge);
  const text = (amount: number | string) => amountText(amount, coin);
  // Written as a negation so that NaN, which a missing amount turns into, ends here as well as
  // zero.
  if (!(received > 0)) return null;
  if (charge.status === 'cancelled')
    return <Alert variant="warning">{translate('merchant_came_too_late', { amount: text(received) })}</Alert>;
  if (!isPaidOrOver(charge)) {
    const amounts = { received: text(received), missing: text(missingAmount(charge)) };
    return <Alert variant="warning">{translate('merchant_came_too_little', amounts)}</Alert>;
  }
  // With 10 asked and 12 received, over is 2; an exact payment gives 0 and no note.
  const over = subtract(received, amountIn(charge, coin));
  return over > 0 && <Alert variant="info">{translate('merchant_came_too_much', { amount: text(over) })}</Alert>;
}
