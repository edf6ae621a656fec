/*
 * Puts amounts into words for the express purchase, with the price worked out from the two sides
 * of an exchange.
 */
import { type Amount, displayCurrency, divide, formatUniAmount } from '@/core/amounts';
import type { OfferType } from './records';

/** "0.5 BTC", "5,000,000 VND" */
export const inFull = (amount: Amount | null | undefined, currency: string) =>
  formatUniAmount(amount, currency, { unitFormat: 'unit', stripInsignificantZeros: true });

interface Exchange {
  sourceCoin: string;
  sourceAmount: Amount;
  destinationCoin: string;
  destinationAmount: Amount;
}

/** What one coin costs or brings in money, all fees in it: "1 BTC = 1,653,400,000 VND". */
export function priceOf(type: OfferType, { sourceCoin, sourceAmount, destinationCoin, destinationAmount }: Exchange) {
  const given = { amount: sourceAmount, currency: sourceCoin };
  const got = { amount: destinationAmount, currency: destinationCoin };
  // Buying gives money and selling gets it, so the pair is swapped: 5,000,000 VND given for 0.004
  // BTC divides to 1,250,000,000 VND a coin.
  const [money, coin] = type === 'buy' ? [given, got] : [got, given];
  return `1 ${displayCurrency(coin.currency)} = ${inFull(divide(money.amount, coin.amount), money.currency)}`;
}
