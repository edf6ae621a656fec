import Big from 'big.js';
import type { AccumulatedPriceLadder, OrderBookPriceLevels } from '@/core/market/records';
import type { Market } from './market';

/** What stands on offer at each step away from a price, in US dollars: the further, the more. */
const steps = [400, 900, 1600, 3500, 8000, 20000, 50000, 120000];
const stepWidth = 0.0004;

/** The coins that are bought with usdt and sold for it in an order book. */
export const bookCoins = ['btc', 'eth', 'bnb', 'sol', 'xrp'];
/** Each has two books, named by the coin that one gets in them. */
export const bookKeys = bookCoins.flatMap(coin => [`${coin}_usdt`, `usdt_${coin}`]);
/** In per cent. */
export const bookFee = '0.25';

/** So many of a coin, each at this price in the other one. */
export interface Level {
  price: Big;
  amount: Big;
}

// Rounded before anything is worked out from them: swaps are filled by the very figures that people read.
const short = (value: Big) => new Big(value.toPrecision(7));

/** The offers on one side of a price: `direction` 1 goes up from it, -1 goes down. */
const levels = (price: Big, coinUsd: Big, direction: 1 | -1): Level[] =>
  steps.map((usd, at) => ({
    price: short(price.times(1 + direction * stepWidth * (at + 0.5))),
    amount: short(new Big(usd).div(coinUsd)),
  }));

/** Who sells a coin for usdt, and who buys it. */
export function ladderSides(market: Market, coin: string, usd = market.usd(coin)) {
  const price = usd.div(market.usd('usdt'));
  return { asks: levels(price, usd, 1), bids: levels(price, usd, -1) };
}

/** The levels with running totals, as quotes are worked out from them. */
function runningTotals(side: Level[]) {
  let amount = new Big(0);
  let valuation = new Big(0);
  return side.map(level => {
    amount = amount.plus(level.amount);
    valuation = valuation.plus(level.amount.times(level.price));
    return { amount: amount.toFixed(), price: level.price.toFixed(), valuation: valuation.toFixed() };
  });
}

export function priceLadder(market: Market, coin: string, usd?: Big): AccumulatedPriceLadder & { pair: string } {
  const { asks, bids } = ladderSides(market, coin, usd);
  return {
    pair: `${coin}usdt`,
    asks: runningTotals(asks),
    bids: runningTotals(bids),
    source_coin_padded_amount: '0',
    destination_coin_padded_amount: '0',
  };
}

/** What can be had in a book such as "btc_usdt", the cheapest first. */
export function bookLevels(market: Market, key: string): Level[] {
  if (!bookKeys.includes(key)) return [];
  const [wanted = '', paid = ''] = key.split('_');
  const usd = market.usd(wanted);
  return levels(usd.div(market.usd(paid)), usd, 1);
}

export const orderBook = (market: Market, key: string): OrderBookPriceLevels => ({
  priceLevels: bookLevels(market, key).map(({ price, amount }) => ({
    price: price.toFixed(),
    amount: amount.toFixed(),
  })),
});
