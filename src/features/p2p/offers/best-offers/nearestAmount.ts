import { parseFloatAmount } from '@/core/amounts';
import { currentPriceAfterTax } from '../offer-price';
import { limitsInMoney } from '../offer-row/limitsInMoney';
import type { OfferRecord } from '../records';
import type { BestOffersCriteria } from './records';

/**
 * For an amount that nobody takes: the nearest one that somebody does, when all they take lies on one side of it. The
 * market also lists the reader's own offers, which they can't take.
 */
export function nearestAmount({ amount, currency }: BestOffersCriteria, offers: OfferRecord[], reader?: number) {
  const limits = offers
    .filter(offer => (!currency || offer.currency === currency) && (!reader || offer.user_id !== reader))
    .map(offer =>
      currency
        ? limitsInMoney(offer, currentPriceAfterTax(offer))
        : [parseFloatAmount(offer.min_amount), Math.min(Number(offer.max_amount), Number(offer.total_amount))],
    );
  if (limits.length === 0) return undefined;
  const wanted = parseFloatAmount(amount);
  const least = Math.min(...limits.map(([min = 0]) => min));
  const most = Math.max(...limits.map(([, max = 0]) => max));
  if (wanted < least) return { orMore: least };
  return wanted > most ? { orLess: most } : undefined;
}
