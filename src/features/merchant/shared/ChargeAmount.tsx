import { formatFiatAmount } from '@/core/amounts';
import { VText } from '@/ui/kit/VText';
import type { MerchantCharge } from '../payment/records';
import { amountText } from '../received';

type Price = Pick<MerchantCharge, 'coin_amount' | 'coin_currency' | 'price_type' | 'fiat_amount' | 'fiat_currency'>;

/** What a charge comes to, in its coin; and in money, when its price was set so. */
export const ChargeAmount = ({ charge }: { charge: Price }) => (
  <VText bold testID="charge-amount">
    {amountText(charge.coin_amount, charge.coin_currency)}
    {charge.price_type === 'fiat' && charge.fiat_currency && (
      <VText type="l5">
        <VText bold> ~ </VText>
        {formatFiatAmount(charge.fiat_amount, charge.fiat_currency, { unitFormat: 'unit' })}
      </VText>
    )}
  </VText>
);
