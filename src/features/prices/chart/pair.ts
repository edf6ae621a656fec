import { getCounterCoinAndBaseCoin, toUpperCase } from '@/core/amounts';
import { getServerEnvFromStore } from '@/core/env';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { getExchangeReference, selectExchangeRate } from '@/core/market';

export const CHART_FROM_COIN = 'BTC';
export const CHART_TO_COIN = 'USDT';

/** Whether the exchange knows the code as a coin. */
export const isCoin = (code: string) =>
  getServerEnvFromStore<string[]>('altcoin_currencies', []).includes(code) ||
  COIN_CURRENCY_CONFIG.coin_currencies.includes(code);

/** Two different coins, whatever was asked for. */
export function generatePairFromQuery(from?: string, to?: string) {
  const fromCoin = toUpperCase(from) || CHART_FROM_COIN;
  const toCoin = toUpperCase(to) || CHART_TO_COIN;
  if (fromCoin !== toCoin) return { fromCoin, toCoin };
  return { fromCoin, toCoin: toCoin === CHART_TO_COIN ? CHART_FROM_COIN : CHART_TO_COIN };
}

/** How many decimals the price of a pair needs: a price below one shows four digits behind its zeros. */
export function calcCoinPricePrecision(sourceCoin: string, destinationCoin: string) {
  const { baseCoin, counterCoin } = getCounterCoinAndBaseCoin({ sourceCoin, destinationCoin });
  const usd = (coin: string) => Number(selectExchangeRate(getExchangeReference(coin)));
  const rate = usd(baseCoin) / usd(counterCoin);
  if (!(rate > 0)) return 8; // not known yet
  if (rate >= 10) return 2;
  if (rate >= 1) return 3;
  const zeros = rate < 0.000000001 ? 8 : (/\.(0*)/.exec(rate.toFixed(16))?.[1]?.length ?? 0);
  return 4 + zeros;
}

/** Reads "Binance:BTC/USDT", with or without the exchange. */
export function parseFullSymbol(text: string) {
  const parts = text.split(':');
  const [exchange, pair] = parts.length === 2 ? (parts as [string, string]) : ['', text];
  const [fromSymbol, toSymbol, ...more] = pair.split('/');
  if (fromSymbol === undefined || toSymbol === undefined || more.length > 0) return null;
  return { exchange, fromSymbol, toSymbol };
}
