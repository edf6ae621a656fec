import {
  type Amount,
  displayCurrency,
  divide,
  isFiatCurrency,
  multiply,
  toLowerCase,
  toUpperCase,
} from '@/core/amounts';
import { SERVER_ENV } from '@/core/env/globals';
import { getCoinAmmExchangeRates, selectExchangeRate, selectIsEmptyExchangeRates } from '@/core/market';
import { useCalculatedDestinationSwapAmmRate } from '@/core/market/poolRates';

/** US dollars for one unit of a currency, as the pools have it or else the market; absent while neither is known. */
export function loadCoinRate(currency?: string): Amount | undefined {
  if (!currency) return undefined;
  const inPools = getCoinAmmExchangeRates(currency);
  if (Number(inPools) || selectIsEmptyExchangeRates()) return inPools;
  const code = toLowerCase(isFiatCurrency(currency) ? displayCurrency(currency) : currency);
  const reference = SERVER_ENV.default_exchanges?.[code];
  return reference && selectExchangeRate(reference);
}

/** No number while one of the two rates is unknown: nothing is promised then. */
const convert = (amount: Amount, from: string, to: string) =>
  divide(multiply(amount, loadCoinRate(from) ?? Number.NaN), loadCoinRate(to) ?? Number.NaN);

export const convertCoinAmountToBtcAmount = (amount: Amount, coin: string) => convert(amount, coin, 'btc');
export const convertBtcAmountToCoinAmount = (btcAmount: Amount, coin: string) => convert(btcAmount, 'btc', coin);
export const convertCoinAmountToUsdtAmount = (amount: Amount, coin: string) => convert(amount, coin, 'usdt');

/** By what the exchange counts for a dollar; 0 for money that it does not know. */
export const convertCoinAmountToFiatAmount = (amount: Amount, coin: string, fiatCurrency: string) =>
  multiply(convertCoinAmountToUsdtAmount(amount, coin), SERVER_ENV.currency_rates?.[toUpperCase(fiatCurrency)] ?? 0);

/** Reads the pools while a component draws: called like a hook, always. */
export function convertBtcAmountToFiat(btcAmount: Amount, destinationCurrency: string) {
  const rate = useCalculatedDestinationSwapAmmRate({ sourceCoin: 'btc', destinationCoin: destinationCurrency });
  return rate ? multiply(btcAmount, rate) : convertCoinAmountToFiatAmount(btcAmount, 'btc', destinationCurrency);
}
