/*
 * Computes past prices on request instead of storing them: the market is asked what a coin cost at
 * a given moment. One route turns this into bars for the chart, the other into hourly prices of a
 * week plus daily volumes.
 */
import Big from 'big.js';
import type { PriceBar } from '@/features/prices/chart/records';
import type { SandboxFeature } from '../core/sandbox';
import { coinCurrencyConfig } from '../environment/coins';
import { type Market, marketPrices } from './market';
import { currencyOf } from './money';

const HOUR = 3600_000;
const HOURS_A_WEEK = 7 * 24;
const LOOKS_A_BAR = 8;
const MOST_BARS = 2000;

/**
 * Seven significant digits, so that cheap coins keep their detail.
 */
const rounded = (price: number) => Number(price.toPrecision(7));

interface Stretch {
  from: number;
  to: number;
  /** Of one bar, in seconds. */
  length: number;
}

/** What one coin cost in another, in bars, oldest first; all times are unix seconds. */
function priceBars(market: Market, coin: string, paidIn: string, { from, to, length }: Stretch): PriceBar[] {
  // Both prices are in dollars, so their quotient is the cross rate: 64012.5 for btc and 3121.4
  // for eth give 20.50762.
  const priceAt = (second: number) => rounded(market.usdAt(coin, second * 1000) / market.usdAt(paidIn, second * 1000));
  const last = Math.floor(to / length);
  // A stretch that is too long loses its oldest bars, not its newest.
  const first = Math.max(Math.floor(from / length), last - MOST_BARS);
  return Array.from({ length: Math.max(0, last - first + 1) }, (_, at) => {
    const time = (first + at) * length;
    // The newest bar ends at `to`. With bars of 3600 seconds and `to` at 7300, it runs from 7200
    // to 7300 and is looked at every 12.5 seconds.
    const end = Math.min(time + length, to);
    // Both ends are included, which makes the close of a full bar equal to the open of the next.
    const prices = Array.from({ length: LOOKS_A_BAR + 1 }, (_, look) =>
      priceAt(time + ((end - time) * look) / LOOKS_A_BAR),
    );
    return {
      time,
      open: prices[0] as number,
      high: Math.max(...prices),
      low: Math.min(...prices),
      close: prices[LOOKS_A_BAR] as number,
    };
  });
}

/** What prices did before now: the bars of the price chart, and the week behind the list of coins. */
export const charts: SandboxFeature = sandbox => {
  const { api, clock } = sandbox;
  const market = marketPrices(sandbox);
  api.get<{ Querystring: Record<'symbol' | 'resolution' | 'from' | 'to', string | undefined> }>(
    '/api/v1/tickers/trading_view',
    async ({ query }) => {
      const [coin = 'btc', paidIn = 'usdt'] = query.symbol?.toLowerCase().split('/') ?? [];
      // Never later than now, so the chart shows no future prices.
      const to = Math.min(Number(query.to ?? clock.seconds()), clock.seconds());
      // The resolution comes in minutes: 60 gives bars of 3600 seconds.
      const length = Number(query.resolution ?? 60) * 60;
      return { bars: priceBars(market, coin, paidIn, { from: Number(query.from ?? to - 300 * length), to, length }) };
    },
  );

  api.get<{ Querystring: { country_code?: string } }>('/api/v1/p2p_stats/coin_list_popup_data', async request => {
    const country = request.query.country_code ?? request.user?.record.country_code ?? 'vn';
    // 168 moments an hour apart, from 167 hours ago up to now.
    const hours = Array.from({ length: HOURS_A_WEEK }, (_, at) => clock.now() - (HOURS_A_WEEK - 1 - at) * HOUR);
    // Falls with the coin's place in the list: 480,000 dollars for the first, 240,000 for the
    // second, then converted into the country's currency.
    const volume = (rank: number) => new Big(480_000 / (rank + 1)).div(market.fiatUsd(currencyOf(country))).toFixed(0);
    return {
      close_prices_7_days: Object.fromEntries(
        market.coins().map(coin => [coin, hours.map(at => rounded(market.usdAt(coin, at)))]),
      ),
      one_day_volumes: Object.fromEntries(
        (coinCurrencyConfig.p2p_coins ?? []).map((coin, rank) => [coin, volume(rank)]),
      ),
    };
  });
};
