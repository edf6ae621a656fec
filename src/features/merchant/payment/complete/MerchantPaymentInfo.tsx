/*
 * Renders the facts of a payment as labelled rows. Receiver, amount, number and time are there in
 * every case, while the other rows depend on what the charge holds. The rows about a different
 * paying coin and about a transfer are also held back for a cancelled charge.
 */
import { formatFiatAmount } from '@/core/amounts';
import { formatDateTime } from '@/core/dates';
import { translate } from '@/i18n';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { amountText, costOf, payingCoin } from '../../received';
import { outsideTransfer } from '../outsideTransfer';
import type { MerchantCharge } from '../records';

/** What one shows when somebody asks about the payment. */
export function MerchantPaymentInfo({ charge }: { charge: MerchantCharge }) {
  const coin = payingCoin(charge);
  // Of one that was cancelled nothing was paid, and nobody gets anything.
  const isPaid = charge.status !== 'cancelled';
  // A usdt charge paid in btc keeps its amount in usdt and gets one more row with the cost in btc.
  // If both are usdt, that row is left out.
  const isSwapped = isPaid && coin !== charge.coin_currency;
  // False for a cancelled charge, otherwise whatever outsideTransfer finds. The fee and the
  // received amount both test this value, so they appear or vanish together.
  const transfer = isPaid && outsideTransfer(charge);
  return (
    <Card>
      <VText type="h5" heading={2}>
        {translate('payment_information')}
      </VText>
      <Facts>
        <Fact label={translate('receiver')}>{charge.merchant_name}</Fact>
        <Fact label={translate('amount')}>{amountText(charge.coin_amount, charge.coin_currency)}</Fact>
        {charge.price_type === 'fiat' && charge.fiat_amount && (
          <Fact label={translate('merchant_price')}>
            {formatFiatAmount(charge.fiat_amount, charge.fiat_currency ?? '', { unitFormat: 'unit' })}
          </Fact>
        )}
        {isSwapped && <Fact label={translate('merchant_paid_with')}>{amountText(costOf(charge), coin)}</Fact>}
        {transfer && <Fact label={translate('merchant_network_fee')}>{transfer.formattedWithdrawalFee}</Fact>}
        {transfer && <Fact label={translate('merchant_receives')}>{transfer.formattedReceivingAmount}</Fact>}
        {charge.description && <Fact label={translate('description')}>{charge.description}</Fact>}
        <Fact label={translate('merchant_payment_number')}>
          <CopiableArea value={charge.ref} name={translate('merchant_payment_number')} noBorder fitContent />
        </Fact>
        <Fact label={translate('merchant_payment_time')}>{formatDateTime(charge.created_at_timestamp)}</Fact>
      </Facts>
    </Card>
  );
}
