import { isFiatToken } from '@/core/amounts';
import { getServerEnvFromStore } from '@/core/env';

/**
 * The fee for trading a coin, as a fraction. `trading_fee` is that of the coin which the app is about; a list may hold
 * others. The exchange's own tokens are free in every country.
 */
export function tradingFeeOf(coin: string | undefined) {
  const here = getServerEnvFromStore('trading_fee', 0);
  if (!coin) return here;
  return isFiatToken(coin) ? 0 : getServerEnvFromStore('original_trading_fee', here);
}
