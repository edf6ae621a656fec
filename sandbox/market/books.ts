/*
 * Answers requests for price ladders and order books, and pushes fresh ones to the listening rooms
 * when prices move. Both ways use the same builders from `levels`, so an update has the same shape
 * as the first answer.
 */
import Big from 'big.js';
import { missing } from '../core/refuse';
import type { SandboxFeature } from '../core/sandbox';
import { bookFee, bookKeys, orderBook, priceLadder } from './levels';
import { marketPrices } from './market';
import { poolState, poolsWith } from './pools';

/** What stands on offer between two coins, in price ladders and order books; and the news of it, and of the pools. */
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
  api.get<{ Querystring: { 'keys[]'?: string | string[] } }>('/api/v1/order_book_levels', async ({ query }) => {
    // One key arrives as a string, several as an array, none as undefined; `flat` makes a list of
    // the first two, and the last means all books.
    const keys = [query['keys[]'] ?? bookKeys].flat();
    const unknown = keys.find(key => !bookKeys.includes(key));
    if (unknown !== undefined) missing(`There is no order book "${unknown}".`);
    return Object.fromEntries(keys.map(key => [key, orderBook(market, key)]));
  });

  market.onMove(coins => {
    for (const coin of coins) {
      if (coin !== 'usdt') rooms.send('accumulated_price_ladders', 'update', priceLadder(market, coin));
    }
    // A key joins its coins with an underscore, so a book is sent again when either of its coins
    // has moved.
    for (const key of bookKeys.filter(one => one.split('_').some(coin => coins.includes(coin)))) {
      rooms.send(`order_book_${key}`, 'update', { key, ...orderBook(market, key) });
    }
    for (const pool of poolsWith(coins)) rooms.send('amm_pools', 'update', { poolState: poolState(market, pool) });
  });

  operator.add({
    name: 'push-ladder',
    group: 'Market',
    label: 'Push a price ladder around this price, until the coin moves again',
    fields: { coin: 'btc', usd: '70000' },
    // Only listeners get this ladder. The market's own price stays, so a new request still answers
    // with the old one.
    run: ({ coin = '', usd = '' }) =>
      rooms.send('accumulated_price_ladders', 'update', priceLadder(market, coin, new Big(usd))),
  });
};
