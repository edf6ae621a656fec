/*
 * Checks the estimates for part of a step, the choice between routes, and how far a way is filled
 * before its price falls too low. The first two work on plain objects built by hand. The last puts
 * two pools into the shared EventPool store first, because hops look their pools up there instead
 * of taking them as arguments.
 */
import { EventPool } from '@/core/market';
import { encodeE18 } from '../fixedPoint';
import type { SwapStep } from '../records';
import { findBestRouteInSwapRoutes, findWorstRouteInSwapRoutes } from './bestRoute';
import {
  calculateEstimatedMaxDestinationAmountOfSwapStep,
  calculateEstimatedMinSourceAmountOfSwapStep,
} from './estimates';
import { bridgedWay, calculateSwapRoute, directWay } from './way';

const e18 = encodeE18;
/**
 * The pool brings 18 for 10 although its best price may be 2, so a full fill must use the totals:
 * 15 bring 18 + 4 = 22.
 */
const step = (poolPrice: number, bookPrice: number) =>
  ({
    ...{ PoolSourceAmount: e18(10), PoolDestinationAmount: e18(18), PoolBestSwapPrice: e18(poolPrice) },
    ...{ OrderBookSourceAmount: e18(5), OrderBookDestinationAmount: e18(4), OrderBookBestSwapPrice: e18(bookPrice) },
  }) as SwapStep;

test.each([
  ['less than the better side takes', 2, 1, 5, 10],
  ['some of both', 2, 1, 12, 22],
  ['all that there is', 2, 1, 15, 22],
  ['the book first where both cost the same', 2, 2, 5, 10],
])('the most that a part of a step can bring: %s', (_, poolPrice, bookPrice, asked, most) => {
  const requestedSourceAmount = e18(asked);
  const swapStep = step(poolPrice, bookPrice);
  expect(calculateEstimatedMaxDestinationAmountOfSwapStep({ requestedSourceAmount, swapStep })).toBe(e18(most));
});

// Asking for 20 takes the pool's 18 at price 2, which cost 9, and 2 from the book at price 1,
// which makes 11.
test.each([
  [5, 2.5],
  [20, 11],
  [22, 15],
])('the least that a part of what a step brings can cost: %d for %d', (asked, least) => {
  const requestedDestinationAmount = e18(asked);
  const swapStep = step(2, 1);
  expect(calculateEstimatedMinSourceAmountOfSwapStep({ requestedDestinationAmount, swapStep })).toBe(e18(least));
});

test('of routes that begin with the same price the first is the best and the last the worst', () => {
  const routes = [2n, 3n, 3n, 2n].map((BestSwapPrice, at) => ({ BestSwapPrice, at }));
  expect([findBestRouteInSwapRoutes(routes)?.at, findWorstRouteInSwapRoutes(routes)?.at]).toEqual([1, 3]);
  // The search starts from a price of 0, which an equal price does not beat.
  expect(findBestRouteInSwapRoutes([{ BestSwapPrice: 0n }])).toBeUndefined();
});

test('nothing is filled below the price that is required, on one hop or two', () => {
  // With price 4 and liquidity 100 the pool holds 100 / 2 = 50 of token0, the 50 subtracted below.
  const pool = { price: '4', liquidity: '100', fee: '0' };
  const states = {
    1: { ...pool, id: 1, token0: 'btc', token1: 'usdt' },
    2: { ...pool, id: 2, token0: 'usdt', token1: 'eth' },
  };
  EventPool.ammPools.setState(() => ({ states, ids: ['1', '2'] }));
  // Prices are btc per usdt, so the levels bring about 3.33, 2.5 and 1 for one btc. Only the first
  // two reach the required 2, and they cost 0.3 + 0.4 = 0.7.
  const orderBooks = { usdt_btc: { priceLevels: ['0.3', '0.4', '1'].map(price => ({ price, amount: 1 })) } };
  const ask = { sourceCoin: 'btc', feePips: 0n, orderBooks };

  const direct = directWay({ ...ask, destinationCoin: 'usdt', requiredMinPrice: e18(2) });
  const filled = direct && calculateSwapRoute(direct, e18(1000));
  // The pool until it gives 2 for one, and the two levels that give more.
  expect(Number(filled?.SourceAmount) / 1e18).toBeCloseTo(100 / Math.sqrt(2) - 50 + 0.7, 6);

  const bridged = (price: number) =>
    bridgedWay({ ...ask, orderBooks: {}, destinationCoin: 'eth', requiredMinPrice: e18(price) }, 'usdt');
  // Two hops at 4 each bring 16 at best.
  expect(bridged(16.01)).toBeNull();
  // A quarter of 16 lets each hop fall by half, from 4 to 2. The second then takes only about 20.7
  // usdt, fewer than the first could bring, so the first is cut back.
  const way = bridged(4);
  const route = way && calculateSwapRoute(way, e18(1000));
  expect(Number(route?.SourceAmount)).toBeGreaterThan(0);
  expect(Number(route?.SourceAmount) / 1e18).toBeLessThan(100 / Math.sqrt(2) - 50 + 1e-6);
});
