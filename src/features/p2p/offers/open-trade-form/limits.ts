import { displayCurrency, formatCoinAmount, formatFiatAmount, withPrecision } from '@/core/amounts';
import { limitsInMoney } from '../offer-row/limitsInMoney';
import type { OfferRecord } from '../records';
import { mostOf, type TypedAmount } from './tradeAmounts';

/** How much one trade can be about, in the money or the coin of an offer, as people read it. */
export function limitsOf(offer: OfferRecord, price: number, unit: 'money' | 'coin') {
  if (unit === 'coin') {
    const text = (amount: OfferRecord['min_amount']) =>
      formatCoinAmount(amount, offer.coin_currency, { stripInsignificantZeros: true });
    return { min: text(offer.min_amount), max: text(mostOf(offer)), currency: displayCurrency(offer.coin_currency) };
  }
  const [min, max] = limitsInMoney(offer, price);
  const text = (amount: number) => formatFiatAmount(amount, offer.currency, { stripInsignificantZeros: true });
  return { min: text(min), max: text(max), currency: displayCurrency(offer.currency) };
}

/**
 * Where the form begins: with the least that can be traded. In money it is a round sum a little above that, so that it
 * stays enough when the price moves.
 */
export function leastAmount(offer: OfferRecord, price: number): TypedAmount {
  const [min = Number.NaN, max = Number.NaN] = limitsInMoney(offer, price);
  const roundSum = withPrecision(min, 1 - Math.floor(Math.log10(min)), { roundUp: true });
  return offer.offer_type === 'sell' && roundSum <= max
    ? { name: 'fiatAmount', text: String(roundSum) }
    : { name: 'amount', text: String(offer.min_amount) };
}
