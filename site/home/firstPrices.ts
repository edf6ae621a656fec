/*
 * Gathers what the home page shows: greetings, the ways to buy and sell, and a row for each of the
 * first coins. A country with its own landing page is passed on to firstLanding. Otherwise the
 * coin list and the prices are loaded together, and the returned function joins them by coin pair
 * into rows.
 */
import { displayCurrency, displayCurrencyName } from '@/core/amounts/currencies';
import { getDisplayPrice } from '@/core/amounts/prices';
import { withQuery } from '@/core/http/address';
import type { Amount } from '@/core/market/records';
import { SLICED_COIN_NUMBER } from '@/features/home/coin-list/limits';
import type { CoinRecord, PriceRecords } from '@/features/home/coin-list/records';
import type { FiguresOf } from '../firstFigures';
import { firstLanding, hasOwnLanding } from './firstLanding';

/** The home page as it greets strangers, with what the most traded coins cost. */
export const firstPrices: FiguresOf = async (reader, mode) => {
  if (hasOwnLanding(reader)) return firstLanding(reader, mode);
  const { country, market, serverEnv, ask, say } = reader;
  const { coinCurrencyConfig } = reader.env;
  const { current_currency: money = '', fiat_token_name: token, coin_currency: mostUsed = '' } = serverEnv;
  // Prices are in the country's money only when both a token name and a money are set. VND with a
  // token gives vnd; without one it gives usdt.
  const currency = token && money ? money.toLowerCase() : 'usdt';
  const [list, answer] = await Promise.all([
    ask<{ coin_list: CoinRecord[] }>('/api/v1/coin_list', { fiat_currency: currency }),
    ask<{ bid_ask_prices: PriceRecords }>('/api/v1/bid_ask_prices', { currency_unit: currency.toUpperCase() }),
  ]);
  // A row needs both answers, so if either fails there are no figures at all. An empty coin list
  // is still an answer.
  if (!list || !answer) return;
  // The most used coin counts only if it is among the p2p coins; otherwise the addresses below
  // lead to btc.
  const coin = coinCurrencyConfig.p2p_coins?.includes(mostUsed) ? mostUsed : 'btc';
  const ofMoney = { currency: money.toUpperCase() };
  const ofCountry = { country: serverEnv.country_names?.[country] ?? country.toUpperCase() };
  // In a row, a change of -1.234 reads "- 1.23%" and is marked as fallen. A coin without a number
  // for its change reads "+ 0.00%" and is marked young.
  return () => ({
    template: 'firstPrices',
    currency,
    welcome: say('home_welcome', ofMoney),
    people: say('home_people', ofCountry),
    locked: say('home_fact_locked'),
    fast: say('home_fact_fast'),
    support: say('home_fact_support'),
    buy: say('home_buy'),
    buyAddress: `/${serverEnv.vantorix_express_enabled ? 'quick-buy-sell' : coin}/${market}?type=buy`,
    sell: say('home_sell'),
    sellAddress: `/${coin}/${market}/sell`,
    register: say('register_now'),
    loginAddress: `/home/${market}/login`,
    coin: say('coin_list_label_coin'),
    price: say('price'),
    money: currency.toUpperCase(),
    day: say('twenty_four_hour'),
    coins: list.coin_list
      .slice(0, SLICED_COIN_NUMBER)
      .map(record => rowOf(record, answer.bid_ask_prices[record.coin_pair]?.ask, currency, `/swap/${market}`)),
  });
};

/** A coin as the app's own rows show it. */
const rowOf = (
  { coin, price_change: change }: CoinRecord,
  price: Amount | undefined,
  currency: string,
  swap: string,
) => ({
  code: coin,
  name: displayCurrencyName(coin),
  short: displayCurrency(coin),
  price: getDisplayPrice(price, coin, currency, 'none') || '--',
  marks: typeof change === 'number' ? (change < 0 ? 'fell' : '') : 'young',
  change: `${(change ?? 0) < 0 ? '-' : '+'} ${Math.abs(change ?? 0).toFixed(2)}%`,
  address: withQuery(swap, { currency, destinationCurrency: coin, utm_source: 'homepage_coinlist' }),
});
