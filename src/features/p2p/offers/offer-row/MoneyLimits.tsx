/*
 * Turns an offer's limits into one line of text in the offer's currency, using the price per coin
 * to work them out.
 */
import { formatFiatAmount } from '@/core/amounts';
import { beforeValue, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { usePricePerCoin } from '../offer-price';
import type { OfferRecord } from '../records';
import { limitsInMoney } from './limitsInMoney';

/** The limits of an offer in the money that somebody pays or gets. */
export function MoneyLimits({ offer }: { offer: OfferRecord }) {
  const [min, max] = limitsInMoney(offer, usePricePerCoin(offer));
  // Only the maximum is called with 'unit'; the minimum leaves `unitFormat` undefined, so the two
  // ends of the range are formatted differently.
  const money = (amount: number, unitFormat?: 'unit') =>
    formatFiatAmount(amount, offer.currency, {
      unitFormat,
      showDash: true,
      recalculatePrecicionIfZero: true,
      stripInsignificantZeros: true,
    });
  return (
    <VText type="l5" color="text500">
      {`${beforeValue(translate('offer_trade_limit'))}${money(min)} – ${money(max, 'unit')}`}
    </VText>
  );
}
