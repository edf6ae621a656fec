import Big from 'big.js';
import { service } from '../../core/service';
import { marketPrices } from '../../market';
import { decimalsOf } from '../../swap/coins';
import { type Charge, isWaiting, payingCoin } from './charge';

const COINS = ['usdt', 'btc', 'eth', 'bnb', 'xrp'];
/** How long the price of other coins holds, in ms. */
const HOLDS = 60_000;
const SWAP_FEE = 0.002;

interface Quote {
  until: number;
  amounts: Record<string, string>;
  /** The least that was asked for since the payer began: who sends that has paid. */
  least: Record<string, Big>;
}

/** What a charge costs in each coin. Other coins are swapped, and their price is made anew every minute. */
export const chargeQuotes = service(sandbox => {
  const { clock } = sandbox;
  const market = marketPrices(sandbox);
  const quotes = new WeakMap<Charge, Quote>();

  const priceIn = (coin: string, { coin_currency, coin_amount }: Charge['facts']) => {
    if (coin === coin_currency) return new Big(coin_amount);
    const worth = market.usd(coin_currency).times(coin_amount);
    return worth
      .times(1 + SWAP_FEE)
      .div(market.usd(coin))
      .round(decimalsOf(coin), Big.roundUp);
  };
  const quoteOf = (charge: Charge) => {
    const known = quotes.get(charge);
    // Once it is paid, or too late, it stays at the price of that moment.
    if (known && (known.until > clock.now() || !isWaiting(charge))) return known;
    const { facts } = charge;
    const coins = [...new Set([facts.coin_currency, ...COINS])];
    const prices = Object.fromEntries(coins.map(coin => [coin, priceIn(coin, facts)]));
    const fresh: Quote = {
      until: clock.now() + HOLDS,
      amounts: Object.fromEntries(Object.entries(prices).map(([coin, price]) => [coin, price.toFixed()])),
      least: Object.fromEntries(
        Object.entries(prices).map(([coin, price]) => {
          const before = known?.least[coin];
          return [coin, before?.lt(price) ? before : price];
        }),
      ),
    };
    quotes.set(charge, fresh);
    return fresh;
  };

  return {
    amounts: (charge: Charge) => quoteOf(charge).amounts,
    secondsLeft: (charge: Charge) => Math.ceil((quoteOf(charge).until - clock.now()) / 1000),
    /** What has to come in so that it is paid. */
    needed: (charge: Charge) => quoteOf(charge).least[payingCoin(charge)] ?? new Big(charge.facts.coin_amount),
  };
});
