/*
 * Answers the front page's two requests about coins: the list with daily change and volume, and
 * the ask and bid prices with their recent past. Both go over the same `listed()` coins and name a
 * pair by coin and currency, such as `btc_vnd`, so one answer can be matched with the other. The
 * currency is checked first, and an unknown one is refused before a price is worked out.
 */
import type { CoinRecord, PriceRecord, PriceRecords } from '@/features/home/coin-list/records';
import { refuse } from '../core/refuse';
import type { SandboxFeature } from '../core/sandbox';
import { coinCurrencyConfig } from '../environment/coins';
import { countries } from '../environment/countries';
import { type Market, marketPrices } from '../market';

const HOUR = 3600_000;
const DAY = 24 * HOUR;

/** In US dollars, of the coin that most is traded of; the next one has half of it, the third a third. */
const LARGEST_VOLUME = 48_000_000;
const mostTraded = ['btc', 'eth', 'usdt', 'bnb', 'sol', 'xrp', 'ada', 'doge', 'ltc', 'trx'];
const popular = new Set(['btc', 'eth', 'usdt', 'bnb', 'sol', 'doge']);
/** Too young to have had a price yesterday. */
const YOUNG = 'kovra';
/** Nobody has traded it today. */
const FORGOTTEN = 'etc';

/**
 * The set drops repeats and keeps first places, so the most traded coins lead. The index in this
 * list becomes the rank that sets a coin's volume.
 */
const listed = () => [...new Set([...mostTraded, ...coinCurrencyConfig.coin_currencies])];
const rounded = (price: number) => Number(price.toPrecision(7));

/** "usdt", or the money of a country that the exchange serves. */
function currencyOf(text = 'usdt') {
  // Lower case makes `VND` and `vnd` lead to the same pair names.
  const code = text.toLowerCase();
  if (code === 'usdt' || Object.values(countries).some(({ currency }) => currency.toLowerCase() === code)) return code;
  refuse(`No prices are known in "${text}".`);
}

/**
 * Change and volume are worked out from dollar prices, whatever currency was asked for. The volume
 * counts coins: at index 1 it is 48,000,000 / 2 = 24,000,000 dollars, which at a price of 4,000
 * gives `6000.00`.
 */
function coinRecord(market: Market, coin: string, rank: number, now: number, currency: string): CoinRecord {
  const usd = market.usd(coin).toNumber();
  return {
    coin,
    coin_pair: `${coin}_${currency}`,
    price_change: coin === YOUNG ? undefined : Number(((usd / market.usdAt(coin, now - DAY) - 1) * 100).toFixed(2)),
    coin_volume: coin === FORGOTTEN ? undefined : (LARGEST_VOLUME / (rank + 1) / usd).toPrecision(6),
    is_popular: popular.has(coin),
  };
}

function priceRecord(market: Market, coin: string, now: number, currency: string): PriceRecord {
  // For a currency of no country this stays undefined, and ask and bid are then the same converted
  // price.
  const [country] = Object.entries(countries).find(([, one]) => one.currency.toLowerCase() === currency) ?? [];
  const unit = market.usd(currency);
  const price = (side: 'ask' | 'bid') =>
    (country ? market.adsRate(country, coin, side) : market.usd(coin).div(unit)).toFixed();
  // Oldest first, ending with now: 24 hourly points reach back 23 hours, and 28 points six hours
  // apart reach back 162. Past prices are divided by today's `unit`, so the currency's own moves
  // do not show.
  const before = (count: number, step: number) =>
    Array.from({ length: count }, (_, at) =>
      rounded(market.usdAt(coin, now - (count - 1 - at) * step) / unit.toNumber()),
    );
  return {
    ask: price('ask'),
    bid: price('bid'),
    close_prices_1_day: before(24, HOUR),
    close_prices_7_days: before(28, 6 * HOUR),
  };
}

/** The coins of the front page, and what they cost. */
export const coinPrices: SandboxFeature = sandbox => {
  const { api, clock } = sandbox;
  const market = marketPrices(sandbox);
  api.get<{ Querystring: { fiat_currency?: string } }>('/api/v1/coin_list', async ({ query }) => {
    const currency = currencyOf(query.fiat_currency);
    return { coin_list: listed().map((coin, rank) => coinRecord(market, coin, rank, clock.now(), currency)) };
  });
  api.get<{ Querystring: { currency_unit?: string } }>('/api/v1/bid_ask_prices', async ({ query }) => {
    const currency = currencyOf(query.currency_unit);
    const bid_ask_prices: PriceRecords = Object.fromEntries(
      listed().map(coin => [`${coin}_${currency}`, priceRecord(market, coin, clock.now(), currency)]),
    );
    return { bid_ask_prices };
  });
};
