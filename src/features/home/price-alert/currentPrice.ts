import { type Amount, divide, multiply, toUpperCase } from '@/core/amounts';
import { SERVER_ENV } from '@/core/env/globals';
import { getExchangeReference, selectExchangeRate } from '@/core/market';

/** US dollars for one coin; 0 until it is known. */
export const dollarsFor = (coin: string): Amount => selectExchangeRate(getExchangeReference(coin)) ?? 0;

/** How much of a money, or of USDT, one US dollar is; 0 where nobody knows. */
export function unitsPerDollar(currency: string, usdtRate = dollarsFor('usdt')): Amount {
  if (currency === 'usdt') return Number(usdtRate) > 0 ? divide(1, usdtRate) : 0;
  return SERVER_ENV.currency_rates?.[toUpperCase(currency)] ?? 0;
}

/** What one coin costs, as the servers reckon it that watch the price. */
export const currentPrice = (coin: string, fiat: string) => multiply(dollarsFor(coin), unitsPerDollar(fiat));
