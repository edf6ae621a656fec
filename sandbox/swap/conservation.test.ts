/*
 * Lets two users do random things and compares the sum of each currency over all owners before and
 * after. The deposits come before the first count, because they bring money in from outside. Later
 * steps may move money between users, makers, taxes and pools, but may not create or lose any. At
 * the end, each user's frozen balance is compared with what the open orders hold.
 */
import Big from 'big.js';
import { makeRandom } from '../core/random';
import { marketPrices } from '../market';
import { useExchange } from '../testing';
import { cut, Exact, keptAs } from './coins';
import { makers } from './makers';
import { isOpen, orderList } from './orders/orderList';
import { positionList } from './positions/positionList';

const exchange = useExchange();

jest.setTimeout(120_000); // thousands of requests

const names = ['linh', 'chidi'];
const coins = ['btc', 'usdt', 'eth', 'sol', 'vnd', 'ngn'];

test('400 random swaps, stops, positions and removals of two users change nothing in what all own together', async () => {
  const { sandbox, as } = exchange;
  const { ledger, users, clock } = sandbox;
  // A fixed seed gives the same choices in each run, so a failure can be repeated.
  const random = makeRandom(23);
  const market = marketPrices(sandbox);
  for (const name of names)
    for (const coin of coins) {
      // About 20,000 dollars of each coin, cut to its digits: at a price of 64,000, that is 0.3125
      // btc.
      const amount = cut(new Exact(20_000).div(market.usd(keptAs(coin))), coin);
      ledger.deposit(users.named(name).id, keptAs(coin), amount, { type: 'deposit' });
    }
  const before = makers(sandbox).everything();
  const ask = Object.fromEntries(names.map(name => [name, as(name)]));
  const statuses: number[] = [];
  const send = async (name: string, method: 'POST' | 'PUT', path: string, body?: object) => {
    const answer = await ask[name]?.(method, `/api/v1/${path}`, body);
    statuses.push(answer?.status ?? 0);
  };
  const worth = (coin: string, usd: number) => cut(new Exact(usd).div(market.usd(keptAs(coin))), coin).toFixed();

  const actions: ((name: string) => unknown)[] = [
    name => {
      // Both picks may be the same coin. Such a request may be refused, which the checks at the
      // end allow for.
      const [source_coin, destination_coin] = [random.pick(coins), random.pick(coins)];
      const usd = random.between(1, 6000);
      // The promise is 1.5% below the value paid in: 985 dollars for 1000.
      const estimated_destination_amount = worth(destination_coin, usd * 0.985);
      const swap = { source_coin, destination_coin, source_amount: worth(source_coin, usd) };
      return send(name, 'POST', 'amm_orders', { ...swap, estimated_destination_amount });
    },
    name => {
      const swap = random.pick([
        { source_coin: 'usdt', destination_coin: 'btc' },
        { source_coin: 'sol', destination_coin: 'usdt' },
      ]);
      const source_amount = worth(swap.source_coin, random.between(1, 6000));
      return send(name, 'POST', 'instant_orders', { ...swap, order_type: 'market', source_amount });
    },
    name => {
      // The limits reach further than the prices set below, 62,000 to 66,000, so an order can lie
      // on either side of the market.
      const limit_price = String(random.between(60_000, 68_000));
      const swap = { source_coin: 'btc', destination_coin: 'usdt', source_amount: worth('btc', 500), limit_price };
      return send(name, 'POST', 'limit_orders', swap);
    },
    name => {
      // The pick isn't narrowed to open orders, so a stop can also meet one that is already done.
      const { ref } = random.pick(orderList(sandbox).of(users.named(name))).record;
      return send(name, 'PUT', `limit_orders/${ref}/stop`);
    },
    async name => {
      // The range in the answer is spread into the request for the new position.
      const { body } = await as()('GET', '/api/v1/amm_pools/common_tick_range?token0=btc&token1=usdt');
      const amounts = { amount0Desired: worth('btc', random.between(10, 900)), amount1Desired: '500' };
      return send(name, 'POST', 'amm_positions', { token0: 'btc', token1: 'usdt', ...amounts, ...body });
    },
    name => {
      const { ref } = random.pick(positionList(sandbox).of(users.named(name))).facts;
      return random.next() < 0.5
        ? send(name, 'PUT', `amm_positions/${ref}/remove`)
        : send(name, 'POST', `amm_positions/${ref}/harvest`);
    },
    () => clock.advance(random.between(1, 90) * 1000),
    () => market.setUsd('btc', random.between(62_000, 66_000)),
  ];
  // Each action is awaited before the next is picked, which keeps the order of the random numbers
  // fixed.
  for (let count = 0; count < 400; count++) await random.pick(actions)(random.pick(names));

  // If nearly everything were refused, the sums would stay equal and prove nothing.
  expect(statuses.filter(status => status === 200).length).toBeGreaterThan(150);
  expect(statuses.filter(status => status >= 500)).toEqual([]);
  // The sums are exact decimal strings, so even a difference in the last digit fails.
  expect(makers(sandbox).everything()).toEqual(before);

  // What is set aside is what waits, and nothing else.
  clock.advance(120_000);
  for (const owner of names.map(users.named))
    for (const coin of coins) {
      // Orders that hold 0.007 and 0.008 btc must give a frozen balance of "0.015".
      const waiting = orderList(sandbox)
        .of(owner)
        .filter(order => isOpen(order) && !order.isOld && order.record.source_coin === coin)
        .reduce((sum, { held }) => sum.plus(held), new Big(0));
      expect(ledger.account(owner.id, keptAs(coin)).frozen).toBe(waiting.toFixed());
    }
});
