import { type Amount, exactly } from '@/core/amounts/decimals';
import { SERVER_ENV } from '@/core/env/globals';
import { getExchangeReference, selectExchangeRate } from '@/core/market';

const inDollars = (coin: string) =>
  exactly(selectExchangeRate(SERVER_ENV.default_exchanges?.[coin] ?? getExchangeReference(coin)));

/**
 * USDT for one coin; nothing while it isn't known. Always the live rate: that of the liquidity pools stands still while no
 * page follows them, and here a price decides whether somebody keeps their coins.
 */
export function priceInUsdt(coin: string) {
  const [own, usdt] = [inDollars(coin), inDollars('usdt')];
  return own?.gt(0) && usdt?.gt(0) ? own.div(usdt) : undefined;
}

/** 0 while it isn't known. */
export const inUsdt = (amount: Amount | null | undefined, coin: string) =>
  (exactly(amount) ?? exactly(0))?.times(priceInUsdt(coin) ?? 0).toNumber() ?? 0;
