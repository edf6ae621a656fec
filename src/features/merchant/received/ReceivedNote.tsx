import { subtract } from '@/core/amounts';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import type { MerchantCharge } from '../payment/records';
import { amountText, costOf, missingAmount, payingCoin } from './amounts';

interface Props {
  charge: MerchantCharge;
  /** The merchant reads it, not the payer. */
  isForMerchant?: boolean;
}

/** What has come in, when that is not exactly what was asked for: too little, too much, or too late. */
export function ReceivedNote({ charge, isForMerchant = false }: Props) {
  const received = Number(charge.received_coin_amount);
  const coin = payingCoin(charge);
  const text = (amount: number | string) => amountText(amount, coin);
  if (!(received > 0)) return null;
  if (charge.status === 'cancelled')
    return (
      <Alert variant="warning">
        {translate(isForMerchant ? 'merchant_got_too_late' : 'merchant_came_too_late', { amount: text(received) })}
      </Alert>
    );
  if (charge.status === 'pending' || charge.status === 'confirmed') {
    const missing = missingAmount(charge);
    // It is enough, and the news that it is paid is on its way.
    if (!(Number(missing) > 0)) return null;
    const amounts = { received: text(received), missing: text(missing) };
    return (
      <Alert variant="warning">
        {translate(isForMerchant ? 'merchant_got_too_little' : 'merchant_came_too_little', amounts)}
      </Alert>
    );
  }
  const over = subtract(received, costOf(charge));
  if (!(over > 0)) return null;
  return (
    <Alert variant="info">
      {translate(isForMerchant ? 'merchant_got_too_much' : 'merchant_came_too_much', { amount: text(over) })}
    </Alert>
  );
}
