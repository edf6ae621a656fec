/*
 * Builds a random market and writes it into the environment config and the EventPool stores. One
 * dollar value is drawn for each coin, and the prices of pools and books follow from those values.
 * The routes are searched last, over the finished pools. Chance comes only from the caller's
 * generator, so the same sequence of numbers gives the same market, and an added draw shifts what
 * follows it.
 */
import { setEnvConfig } from '@/core/env/globals';
import { EventPool } from '@/core/market/EventPool';
import type { PoolState, SwapPoolRoute } from '@/core/market/records';
import type { OrderBooks } from './records';

interface MarketSize {
  coins: number;
  pools: number;
  books: number;
  levels: number;
  /** The most pools on a way. */
  hops: number;
}

/** Every way from a coin to others that meets no coin twice, by "source_destination". */
function waysThrough(pools: PoolState[], coins: string[], hops: number) {
  const routes: Record<string, SwapPoolRoute[]> = {};
  // Goes depth first from the last coin in met. Both arrays are copied at each step, so ways
  // already stored and sibling branches stay untouched.
  const go = (source: string, met: string[], way: SwapPoolRoute) => {
    if (way.length === hops) return;
    for (const { id, token0, token1 } of pools) {
      const isPaidIn0 = token0 === met.at(-1);
      const next = isPaidIn0 ? token1 : token0;
      // A pool without the current coin also ends up with token0 as next, so token1 has to be
      // checked too. Standing at usdt, a pool of coin0 and usdt leads to coin0 with zero_for_one
      // false.
      if ((!isPaidIn0 && token1 !== met.at(-1)) || met.includes(next)) continue;
      const longer = [...way, { pool_id: id, zero_for_one: isPaidIn0 }];
      const key = `${source}_${next}`;
      routes[key] ??= [];
      routes[key].push(longer);
      go(source, [...met, next], longer);
    }
  };
  for (const coin of coins) go(coin, [coin], []);
  return routes;
}

/**
 * Fills the live market with pools and order books made by chance, whose prices roughly agree. For tests and for
 * measuring; `next` gives numbers from 0 to 1.
 */
export function openExampleMarket(
  next: () => number,
  { coins: size, pools: poolCount, books, levels, hops }: MarketSize,
) {
  // Even on a logarithmic scale, so cheap and dear coins are equally likely: 0.5 between 0.01 and
  // 60,000 gives about 24.5. The low end must be above 0.
  const between = (low: number, high: number) => low * (high / low) ** next();
  const coins = ['usdt', ...Array.from({ length: size - 1 }, (_, at) => `coin${at}`)];
  const usd = Object.fromEntries(coins.map(coin => [coin, coin === 'usdt' ? 1 : between(0.01, 60_000)]));
  const priceOf = (one: string, other: string) => ((usd[one] ?? 1) / (usd[other] ?? 1)) * (0.995 + next() * 0.01);
  /** Pairs in an order made by chance, those with usdt first: most coins are traded against it. */
  const pairs = coins
    .flatMap(one => coins.filter(other => other !== one).map(other => ({ one, other, at: next() })))
    .sort((a, b) => a.at - Number(a.one === 'usdt') - (b.at - Number(b.one === 'usdt')));

  // Each pair occurs in both directions; keeping the alphabetical one leaves at most one pool per
  // pair.
  const pools: PoolState[] = pairs
    .filter(({ one, other }) => one < other)
    .slice(0, poolCount)
    .map(({ one, other }, at) => ({
      id: at + 1,
      token0: one,
      token1: other,
      price: priceOf(one, other).toPrecision(10),
      liquidity: (between(1e4, 1e7) / Math.sqrt((usd[one] ?? 1) * (usd[other] ?? 1))).toPrecision(10),
      fee: next() < 0.5 ? '0.003' : '0.0005',
    }));

  const orderBooks: OrderBooks = Object.fromEntries(
    pairs.slice(0, books).map(({ one: wanted, other: paid }) => {
      let price = priceOf(wanted, paid);
      const priceLevels = Array.from({ length: levels }, () => {
        // The price only rises, by up to 0.2% a level, which keeps the best level first as
        // levelsOf expects. With draws of 0.5, 100 becomes 100.1 and then 100.2001.
        price *= 1 + next() * 0.002;
        return { price: price.toPrecision(10), amount: (between(10, 50_000) / (usd[wanted] ?? 1)).toPrecision(8) };
      });
      return [`${wanted}_${paid}`, { priceLevels }];
    }),
  );

  setEnvConfig({
    coinCurrencyConfig: {
      coin_currencies: coins,
      coin_names: {},
      not_coin_modes: [],
      precision_digits: Object.fromEntries(coins.map(coin => [coin, 8])),
    },
  });
  const states = Object.fromEntries(pools.map(pool => [pool.id, pool]));
  EventPool.ammPools.setState(() => ({ states, ids: Object.keys(states) }));
  EventPool.swapRoutes.setState(() => ({ routes: waysThrough(pools, coins, hops) }));
  EventPool.orderBooks.setState(() => ({ states: orderBooks, hasAll: true }));
  return { coins, usd };
}
