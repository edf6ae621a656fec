/*
 * Writes a price with its unit, such as USDT/BTC, whichever way the swap goes.
 */
import {
  type Amount,
  displayCurrency,
  formatCurrency,
  getCoinRatePrecision,
  getCounterCoinAndBaseCoin,
} from '@/core/amounts';
import type { SwapPair } from '../../engines';

/** "68,000.00 USDT/BTC" */
export function priceInWords({ price, ...pair }: SwapPair & { price: Amount }) {
  // Only the unit is arranged here. The price is not inverted, so it must already be counter coin
  // per base coin.
  const { baseCoin, counterCoin } = getCounterCoinAndBaseCoin(pair);
  const precision = getCoinRatePrecision({ sourceCoin: baseCoin, destinationCoin: counterCoin });
  return `${formatCurrency(price, precision)} ${displayCurrency(counterCoin)}/${displayCurrency(baseCoin)}`;
}
