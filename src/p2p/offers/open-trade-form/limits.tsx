import { displayCurrency, formatCoinAmount, formatFiatAmount } from '@/core/amounts';
import { moneyLimits } from '../offer-row/MoneyLimits';
import type { OfferRecord } from '../records';
import { mostOf } from './tradeAmounts';

/** How much one trade can be about, in the money or the coin of an offer, as people read it. */
export function limitsOf(offer: OfferRecord, price: number, unit: 'money' | 'coin') {
  if (unit === 'coin') {
    const text = (amount: OfferRecord['min_amount']) =>
      formatCoinAmount(amount, offer.coin_currency, { stripInsignificantZeros: true });
    return { min: text(offer.min_amount), max: text(mostOf(offer)), currency: displayCurrency(offer.coin_currency) };
  }
  const [min, max] = moneyLimits(offer, price);
  const text = (amount: number) => formatFiatAmount(amount, offer.currency);
  return { min: text(min), max: text(max), currency: displayCurrency(offer.currency) };
}
