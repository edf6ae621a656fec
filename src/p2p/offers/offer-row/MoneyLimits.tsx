import { formatFiatAmount, multiply, parseFloatAmount, withPrecision } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { usePricePerCoin } from '../offer-price';
import type { OfferRecord } from '../records';

/** Three digits are enough to choose by, and stay the same while the price moves a little. */
function rounded(amount: number, roundUp: boolean) {
  if (!(amount > 0)) return amount;
  const decimals = 2 - Math.floor(Math.log10(amount));
  return withPrecision(amount, decimals, { roundUp });
}

/** How much money one trade can be about. Rounded inwards: whatever lies between the two can be traded. */
export function moneyLimits({ min_amount, max_amount, total_amount }: OfferRecord, price: number) {
  const most = Math.min(parseFloatAmount(max_amount), parseFloatAmount(total_amount));
  const exact = [multiply(min_amount, price), multiply(most, price)] as const;
  const [min, max] = [rounded(exact[0], true), rounded(exact[1], false)];
  return min < max ? [min, max] : exact;
}

/** The limits of an offer in the money that somebody pays or gets. */
export function MoneyLimits({ offer }: { offer: OfferRecord }) {
  const [min, max] = moneyLimits(offer, usePricePerCoin(offer));
  const money = (amount: number, unitFormat?: 'unit') =>
    formatFiatAmount(amount, offer.currency, { unitFormat, showDash: true, recalculatePrecicionIfZero: true });
  return (
    <VText type="l5" color="text500">
      {`${translate('offer_trade_limit')}: ${money(min)} – ${money(max, 'unit')}`}
    </VText>
  );
}
