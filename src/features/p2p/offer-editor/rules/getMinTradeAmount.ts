import { formatCoinAmount, getCoinPairRatePrecision } from '@/core/amounts';
import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '@/core/env/globals';
import { getExchangeReference, selectExchangeRate } from '@/core/market';

/** How many US dollars one coin is worth, or one token of a country's money. */
function worthOf(coin: string) {
  const currency = Object.entries(SERVER_ENV.currency_to_fiat_token ?? {}).find(([, token]) => token === coin)?.[0];
  if (currency) return 1 / Number(SERVER_ENV.currency_rates?.[currency]);
  return Number(selectExchangeRate(SERVER_ENV.default_exchanges?.[coin] ?? getExchangeReference(coin)));
}

/** Decimals in which amounts of a coin are typed. */
export const decimalsOf = (coin: string) => COIN_CURRENCY_CONFIG.precision_digits?.[coin.toLowerCase()] ?? 2;

/** Decimals in which the price of a coin is typed. */
export const priceDecimalsOf = (currency: string, coin: string) => getCoinPairRatePrecision(currency, coin);

/**
 * The least coins that one trade can be about: a round number, worth about a dollar. It goes in steps of ten, so that an
 * offer does not fall below it whenever a price moves.
 */
export function getMinTradeAmount(coin: string): string {
  const digits = decimalsOf(coin);
  const worth = worthOf(coin);
  const places = worth > 0 ? Math.min(Math.round(Math.log10(worth)), digits) : digits;
  return places > 0 ? (10 ** -places).toFixed(places) : String(10 ** -places);
}

/** The same as people read it. */
export const leastText = (coin: string) =>
  formatCoinAmount(getMinTradeAmount(coin), coin, { stripInsignificantZeros: true });
