import Big from 'big.js';
import type { AccumulatedPriceLadder, OrderBookPriceLevels, PoolState } from '@/core/market/records';
import { Refusal, type SandboxFeature } from '../core/sandbox';
import { ammPools } from '../environment/coins';
import { type Market, marketPrices } from './market';

/** What stands on offer at each step away from a price, in US dollars: the further, the more. */
const steps = [400, 900, 1600, 3500, 8000, 20000, 50000, 120000];
const stepWidth = 0.0004;

/** The books through which coins are bought with usdt and sold for it, named by the coin that one gets. */
const bookKeys = ['btc', 'eth', 'bnb', 'sol', 'xrp'].flatMap(coin => [`${coin}_usdt`, `usdt_${coin}`]);
/** In per cent. */
const bookFee = '0.25';

const pools = Object.values(ammPools).map((tokens, at) => ({ id: at + 1, ...tokens }));
/** Half of a pool's money, in US dollars. */
const poolHalf = 1_000_000;

const text = (value: Big) => new Big(value.toPrecision(7)).toFixed();

/** The offers on one side of a price: `direction` 1 goes up from it, -1 goes down. */
const levels = (price: Big, coinUsd: Big, direction: 1 | -1) =>
  steps.map((usd, at) => ({
    price: price.times(1 + direction * stepWidth * (at + 0.5)),
    amount: new Big(usd).div(coinUsd),
  }));

/** The levels with running totals, as quotes are worked out from them. */
function runningTotals(side: ReturnType<typeof levels>) {
  let amount = new Big(0);
  let valuation = new Big(0);
  return side.map(level => {
    amount = amount.plus(level.amount);
    valuation = valuation.plus(level.amount.times(level.price));
    return { amount: text(amount), price: text(level.price), valuation: text(valuation) };
  });
}

function priceLadder(market: Market, coin: string, usd = market.usd(coin)): AccumulatedPriceLadder & { pair: string } {
  const price = usd.div(market.usd('usdt'));
  return {
    pair: `${coin}usdt`,
    asks: runningTotals(levels(price, usd, 1)),
    bids: runningTotals(levels(price, usd, -1)),
    source_coin_padded_amount: '0',
    destination_coin_padded_amount: '0',
  };
}

function orderBook(market: Market, key: string): OrderBookPriceLevels {
  const [wanted = '', paid = ''] = key.split('_');
  const usd = market.usd(wanted);
  return {
    priceLevels: levels(usd.div(market.usd(paid)), usd, 1).map(({ price, amount }) => ({
      price: text(price),
      amount: text(amount),
    })),
  };
}

function poolState(market: Market, pool: (typeof pools)[number]): PoolState {
  const usd0 = market.usd(pool.token0);
  const usd1 = market.usd(pool.token1);
  return {
    ...pool,
    price: text(usd0.div(usd1)),
    liquidity: text(new Big(poolHalf).div(usd0).times(new Big(poolHalf).div(usd1)).sqrt()),
    fee: '0.003',
    token0_exchange_rate: usd0.toFixed(),
    token1_exchange_rate: usd1.toFixed(),
  };
}

export const poolStates = (market: Market) => pools.map(pool => poolState(market, pool));

/** What stands on offer between two coins: price ladders, order books and liquidity pools. */
export const books: SandboxFeature = sandbox => {
  const { api, rooms, operator } = sandbox;
  const market = marketPrices(sandbox);
  api.get('/api/v1/accumulated_price_ladders', async () => ({
    accumulated_price_ladders: market
      .coins()
      .filter(coin => coin !== 'usdt')
      .map(coin => priceLadder(market, coin)),
  }));
  api.get('/api/v1/order_books', async () => Object.fromEntries(bookKeys.map(key => [key, bookFee])));
  api.get<{ Params: { key: string } }>('/api/v1/order_books/:key', async ({ params: { key } }) => {
    if (!bookKeys.includes(key)) throw new Refusal(404, `There is no order book "${key}".`);
    return orderBook(market, key);
  });
  api.get('/api/v1/amm_pools', async () => ({ amm_pools: poolStates(market) }));

  market.onMove(coins => {
    for (const coin of coins) {
      if (coin !== 'usdt') rooms.send('accumulated_price_ladders', 'update', priceLadder(market, coin));
    }
    for (const key of bookKeys.filter(one => one.split('_').some(coin => coins.includes(coin)))) {
      rooms.send(`order_book_${key}`, 'update', { key, ...orderBook(market, key) });
    }
    for (const pool of pools.filter(one => coins.includes(one.token0) || coins.includes(one.token1))) {
      rooms.send('amm_pools', 'update', { poolState: poolState(market, pool) });
    }
  });

  operator.add({
    name: 'push-ladder',
    group: 'Market',
    label: 'Push a price ladder around this price, until the coin moves again',
    fields: { coin: 'btc', usd: '70000' },
    run: ({ coin = '', usd = '' }) =>
      rooms.send('accumulated_price_ladders', 'update', priceLadder(market, coin, new Big(usd))),
  });
};
