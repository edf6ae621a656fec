/*
 * Runs the app's quotes and the sandbox's filling code over one generated market and compares what
 * they arrive at. The setup puts pools, routes, order books and price ladders into the app's
 * stores, while the filling functions read the same market object directly. Random swaps then go
 * through both sides: pools by source amount, order books by source amount, and pools by wanted
 * amount. The pool tests repeat this for several engine versions.
 */
import { setEnvConfig } from '@/core/env/globals';
import {
  EventPool,
  handleAccumulatedPriceLaddersUpdate,
  handleAmmPoolsUpdate,
  handleSwapRoutesUpdate,
} from '@/core/market';
import { makeClock } from '../../../../sandbox/core/clock';
import { makeRandom } from '../../../../sandbox/core/random';
import type { Sandbox } from '../../../../sandbox/core/sandbox';
import { coinCurrencyConfig } from '../../../../sandbox/environment/coins';
import { currencyPrecisions } from '../../../../sandbox/environment/money';
import { bookKeys, orderBook, priceLadder } from '../../../../sandbox/market/levels';
import { marketPrices } from '../../../../sandbox/market/market';
import { swapRoutes } from '../../../../sandbox/market/poolRequests';
import { poolStates } from '../../../../sandbox/market/pools';
import { cut, Exact, keptAs } from '../../../../sandbox/swap/coins';
import { fillInBooks } from '../../../../sandbox/swap/filling/books';
import { fillInPools } from '../../../../sandbox/swap/filling/pools';
import { swapSettings } from '../../../../sandbox/swap/settings';
import {
  calculateDestinationAmountBasedOnSourceAmount,
  calculateDestinationDataAmm,
  calculateSourceDataAmm,
} from './engines';

/*
 * The exchange works out what it pays by code of its own. Nobody is promised anything else, whichever way an amount goes.
 */

const random = makeRandom(5);
/**
 * The clock stands still and the seed is fixed, so the prices can't move between the setup, a
 * quote and its filling.
 */
const clock = makeClock({ running: false, start: Date.parse('2026-03-01') });
/**
 * The cast hands over a clock and options alone; anything else that marketPrices came to read from
 * the sandbox would be undefined here.
 */
const market = marketPrices({ clock, options: { seed: 1 } } as Sandbox);
const orderBooksMap = Object.fromEntries(bookKeys.map(key => [key, orderBook(market, key)]));

beforeAll(() => {
  setEnvConfig({
    serverEnv: swapSettings,
    coinCurrencyConfig: { ...coinCurrencyConfig, not_coin_modes: [] },
    currencyPrecisions,
  });
  // States and routes come from one list of pools, so that the ids in the routes refer to pools in
  // the store.
  const pools = poolStates(market);
  for (const poolState of pools) handleAmmPoolsUpdate({ poolState });
  handleSwapRoutesUpdate(swapRoutes(pools));
  EventPool.orderBooks.setState(() => ({ states: orderBooksMap, hasAll: true }));
  for (const coin of market.coins())
    if (coin !== 'usdt') handleAccumulatedPriceLaddersUpdate(priceLadder(market, coin));
});

/** Worth a dollar or half a million, more than the books hold. */
const someAmount = (coin: string) => cut(new Exact(10 ** (random.next() * 5.7)).div(market.usd(keptAs(coin))), coin);

const coins = ['btc', 'usdt', 'eth', 'bnb', 'sol', 'xrp', 'vnd', 'ngn'];
/**
 * Coins are drawn independently, so about one pair in eight has the same coin twice and is
 * dropped, as are amounts that were cut to 0. All tests share one random sequence: another draw
 * anywhere changes the swaps of the tests after it.
 */
const someSwaps = () =>
  Array.from({ length: 300 }, () => {
    const [source, destination] = [random.pick(coins), random.pick(coins)];
    return { source, destination, paid: someAmount(source) };
  }).filter(({ source, destination, paid }) => source !== destination && paid.gt(0));

test.each(['3', '4', '4.2', ''])('pools, engine "%s": what is promised is paid, to the last digit', version => {
  const promised: string[] = [];
  const paidOut: string[] = [];
  for (const { source, destination, paid } of someSwaps()) {
    const { destinationAmountAmm, swapRoute, swapRouteInfo } = calculateDestinationDataAmm({
      ...{ sourceCoin: source, destinationCoin: destination, sourceAmount: paid.toFixed(), orderBooksMap },
      ...{ feeIncluded: true, testingFeatures: { amm_swapper_version_fe: version } },
    });
    // Swaps without a quote promise nothing and are left out of both lists, which keeps these in
    // step.
    if (!Number(destinationAmountAmm)) continue;
    const estimate = { route: swapRoute, info: swapRouteInfo };
    // The filling gets the quoted route along with the amount. If it can't fill a swap that was
    // quoted, 0 is recorded, and the comparison fails.
    const { got = 0 } = fillInPools(market, { source, destination, paid, estimate }) ?? {};
    promised.push(`${paid} ${source} → ${Number(destinationAmountAmm)} ${destination}`);
    paidOut.push(`${paid} ${source} → ${Number(cut(new Exact(got), destination))} ${destination}`);
  }
  expect(paidOut).toEqual(promised);
  // Without a minimum, an engine that quoted nothing would pass by comparing two empty lists.
  expect(promised.length).toBeGreaterThan(150);
});

test('order books: what is promised is paid, to the last digit', () => {
  const swaps = Array.from({ length: 300 }, () => {
    const coin = random.pick(['btc', 'eth', 'ada', 'xrp', 'doge']);
    const [source, destination] = random.next() < 0.5 ? [coin, 'usdt'] : ['usdt', coin];
    return { source, destination, paid: someAmount(source) };
  });
  // Unlike in the pool tests, swaps without a price stay in as 0, so the filling has to bring
  // nothing for them either.
  const promised = swaps.map(({ source: sourceCoin, destination: destinationCoin, paid }) => {
    const pair = { sourceCoin, destinationCoin };
    const amount = calculateDestinationAmountBasedOnSourceAmount({
      ...pair,
      sourceAmount: paid.toFixed(),
      isNumber: true,
    });
    return cut(new Exact(amount ?? 0), destinationCoin).toFixed();
  });
  const paidOut = swaps.map(({ source, destination, paid }) =>
    cut(fillInBooks(market, source, destination, paid).got, destination).toFixed(),
  );
  expect(paidOut).toEqual(promised);
});

// The drawn swap is read backwards here: its source is the coin to be got, and its paid amount is
// what is wanted of it. The cost that is quoted is then paid in, from destination to source.
test.each(['3', '4', '4.2', ''])('pools, engine "%s": what an amount costs brings at least that amount', version => {
  const short: string[] = [];
  let count = 0;
  for (const { source, destination, paid: wanted } of someSwaps()) {
    const { sourceAmountAmm, swapRoute, swapRouteInfo } = calculateSourceDataAmm({
      ...{ sourceCoin: destination, destinationCoin: source, destinationAmount: wanted.toFixed(), orderBooksMap },
      ...{ feeIncluded: true, testingFeatures: { amm_swapper_version_fe: version } },
    });
    if (!Number(sourceAmountAmm)) continue;
    count += 1;
    const swap = { source: destination, destination: source, paid: new Exact(sourceAmountAmm ?? 0) };
    const { got = 0 } = fillInPools(market, { ...swap, estimate: { route: swapRoute, info: swapRouteInfo } }) ?? {};
    const paidOut = cut(new Exact(got), source);
    // Only a shortfall is noted. Rounding the cost up may bring slightly more than was wanted, and
    // that is allowed.
    if (paidOut.lt(wanted)) short.push(`${sourceAmountAmm} ${destination} → ${paidOut} ${source}, not ${wanted}`);
  }
  expect(short).toEqual([]);
  expect(count).toBeGreaterThan(150);
});
