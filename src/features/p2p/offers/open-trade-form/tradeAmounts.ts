import {
  add,
  divide,
  formatCoinAmount,
  formatFiatAmount,
  multiply,
  normalizeAmountString,
  parseFloatAmount,
  subtract,
} from '@/core/amounts';
import type { Amount } from '@/core/market/records';
import type { OfferPriceCalculator } from '../offer-price';
import type { OfferRecord } from '../records';

/** What was typed. The other amount follows from it. */
export interface TypedAmount {
  /** "amount" is in coins, "fiatAmount" in the offer's money. */
  name: 'amount' | 'fiatAmount';
  /** A plain decimal. */
  text: string;
}

interface Terms {
  offer: OfferRecord;
  /** Money for one coin, see `formPrice`. */
  price: number;
}

/** What it costs to send the coins on. They come to the buyer's own wallet here: nothing. */
const WITHDRAWAL_FEE = 0;

/** Who sells gets what is left once the tax is withheld. */
export const formPrice = ({ offer_type }: OfferRecord, prices: OfferPriceCalculator) =>
  offer_type === 'buy' ? prices.pricePerCoinWithTax : prices.pricePerCoin;

export const amountWithFee = (amount: Amount) => add(normalizeAmountString(amount), WITHDRAWAL_FEE);

export const calculateAmountFromFiatAmount = (fiatAmount: Amount, { offer, price }: Terms) =>
  formatCoinAmount(subtract(divide(normalizeAmountString(fiatAmount), price), WITHDRAWAL_FEE), offer.coin_currency, {
    stripInsignificantZeros: true,
    showEmptyString: true,
  });

/** In amounts that a bank can send: prices have more decimals than money. */
export const calculateFiatAmountFromAmount = (amount: Amount, { offer, price }: Terms) =>
  formatFiatAmount(multiply(price, amountWithFee(amount)), offer.currency, { showEmptyString: true });

/**
 * The least that an offer takes is rarely worth a whole sum, and is shown as one. Whoever types that sum means the least,
 * not a little under it.
 */
function coinsFor(money: string, terms: Terms) {
  const least = String(terms.offer.min_amount ?? '');
  const sum = parseFloatAmount(calculateFiatAmountFromAmount(least, terms));
  return sum > 0 && sum === parseFloatAmount(money)
    ? least
    : normalizeAmountString(calculateAmountFromFiatAmount(money, terms));
}

/** Both amounts, as plain decimals. The typed one stays to the letter, however the price moves. */
export function bothAmounts({ name, text }: TypedAmount, terms: Terms) {
  return name === 'amount'
    ? { amount: text, fiatAmount: normalizeAmountString(calculateFiatAmountFromAmount(text, terms)) }
    : { amount: coinsFor(text, terms), fiatAmount: text };
}

/** The most that one trade can be about: an offer may have less left than it allows. */
export const mostOf = ({ max_amount, total_amount }: Pick<OfferRecord, 'max_amount' | 'total_amount'>) =>
  parseFloatAmount(max_amount) < parseFloatAmount(total_amount) ? max_amount : total_amount;

/** No trade within the limits can be filled any more. */
export const hasTooLittleLeft = ({ disabled, total_amount, min_amount }: OfferRecord) =>
  !disabled && parseFloatAmount(total_amount) < parseFloatAmount(min_amount);

export function isAmountOutOfBound(amount: Amount, offer: OfferRecord) {
  const wanted = amountWithFee(amount);
  return !(wanted >= parseFloatAmount(offer.min_amount) && wanted <= parseFloatAmount(mostOf(offer)));
}
