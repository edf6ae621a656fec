/*
 * Puts a coloured, translated side in brackets before an amount that arrives already formatted:
 * green for 'buy', red for anything else.
 */
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import type { OfferType } from '../../../offers/records';

interface AmountOfferCurrencyProps {
  /** The reader's side. */
  type: OfferType;
  formattedAmount: string;
}

/** "[Buy] 0.003 BTC" */
export function AmountOfferCurrency({ type, formattedAmount }: AmountOfferCurrencyProps) {
  const buys = type === 'buy';
  return (
    <VText type="l1">
      <VText type="l1" bold color={buys ? 'green500' : 'red500'}>
        {`[${translate(buys ? 'buy' : 'sell')}]`}
      </VText>
      {` ${formattedAmount}`}
    </VText>
  );
}
