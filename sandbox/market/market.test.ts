/*
 * Checks that what the sandbox answers about prices agrees with the market behind it: ads,
 * exchange rates, order books, charts and pools. Requests go through `ask`, while some tests take
 * the market service of the same sandbox to set a price or read the present one. Several expected
 * figures are worked out from the market's own constants, so a changed spread, step width or
 * dollar rate breaks them.
 */
import type { PriceBar } from '@/features/prices/chart/records';
import { useExchange } from '../testing';
import { marketPrices } from '.';

const exchange = useExchange();

const ask = async (url: string) => (await exchange.as()('GET', url)).body;

test('people in every country buy and sell every coin of the market, with a spread', async () => {
  const { coinCurrencyConfig, serverEnv } = await ask('/frontend-api/betakiro/env-config?country=vn&locale=en');
  const ads = await ask('/api/v1/rates/ads');
  for (const country of serverEnv.countries) {
    for (const coin of coinCurrencyConfig.p2p_coins) {
      expect(Number(ads[country][`${coin}_ask`])).toBeGreaterThan(Number(ads[country][`${coin}_bid`]));
    }
  }
});

test('all that follows from a price moves with it', async () => {
  marketPrices(exchange.sandbox).setUsd('btc', 100_000);
  expect((await ask('/api/v1/rates/exchange')).exchange_rates.binance_BTCUSD).toBe('100000');
  // The bid is 0.8 % under the market at 25,400 dong a dollar, so 2,519,680,000; a precision of -3
  // lets it be off by less than 500.
  expect(Number((await ask('/api/v1/rates/ads')).vn.btc_bid)).toBeCloseTo(100_000 * 25_400 * 0.992, -3);
  // The cheapest offer lies half a step of 0.04 % above the price: 100,000 * 1.0002 = 100,020.
  expect(Number((await ask('/api/v1/order_book_levels')).btc_usdt.priceLevels[0].price)).toBeCloseTo(100_020, 0);
  expect((await ask('/api/v1/amm_pools')).amm_pools[0]).toMatchObject({ token0: 'btc', price: '100000' });
});

test('the bars of a chart join without gaps and end at the price of now', async () => {
  const { bars }: { bars: PriceBar[] } = await ask('/api/v1/tickers/trading_view?symbol=BTC/USDT&resolution=60');
  for (const [at, bar] of bars.entries()) {
    if (at > 0) expect(bar.open).toBe(bars[at - 1]?.close);
    expect(bar.high).toBeGreaterThanOrEqual(Math.max(bar.open, bar.close));
    expect(bar.low).toBeLessThanOrEqual(Math.min(bar.open, bar.close));
  }
  expect(bars.at(-1)?.close).toBe(marketPrices(exchange.sandbox).usd('btc').toNumber());
});

test.each(['day', 'week', 'month', 'year'])('the price of a pair over a %s ends at the one of now', async window => {
  const data = await ask(`/api/v1/tickers/price_data?token0=btc&token1=vnd&time_window=${window}`);
  const now = marketPrices(exchange.sandbox).usd('btc').toNumber() * 25_400;
  // Compared as a ratio, because the answer keeps only seven significant digits and a large price
  // in dong can be off by many units.
  expect(Number(data.current_price) / now).toBeCloseTo(1, 5);
  expect([data.open_price, data.current_price]).toEqual([data.prices[0].price, data.prices.at(-1).price]);
  expect(data.prices.length).toBeGreaterThan(50);
});

test('pools are found by name and sorted by what they bring; every way through two of them is told', async () => {
  const { amm_pools: pools, meta } = await ask(
    '/api/v1/amm_pools?per_page=3&sort_field=apr&sort_order=desc&search_text=USDT',
  );
  expect(pools.map(({ apr }: { apr: string }) => apr)).toEqual(
    pools.map(({ apr }: { apr: string }) => apr).sort((one: string, other: string) => Number(other) - Number(one)),
  );
  expect(meta.total_items).toBeGreaterThan(3);
  const { amm_pools: all, swap_routes: routes } = await ask('/api/v1/amm_pools');
  const idOf = (name: string) => all.find((pool: { name: string }) => pool.name === name).id;
  // Whoever pays btc into ETH/BTC pays its second token, hence false. Ways through two pools may
  // stand beside this one, so the list is only searched for it.
  expect(routes.btc_eth).toContainEqual([{ pool_id: idOf('ETH/BTC'), zero_for_one: false }]);
  expect(routes.vnd_btc).toEqual([
    [
      { pool_id: idOf('USDT/VND'), zero_for_one: false },
      { pool_id: idOf('BTC/USDT'), zero_for_one: false },
    ],
  ]);
  // A pair that neither one pool nor two connect has no key at all, rather than an empty list.
  expect(routes.xrp_usdt).toBeUndefined();
});
