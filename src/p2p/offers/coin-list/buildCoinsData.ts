import { displayCurrencyName, divide, getP2pSupportedCoins, multiply, subtract } from '@/core/amounts';
import { selectAdsRate } from '@/core/market';
import type { CoinListEntry } from '@/ui/shared/coin-list/useCoinListTable';
import type { CoinListPopupData } from './records';

const known = (value: number) => (Number.isFinite(value) ? value : undefined);
const rate = (coin: string, side: 'ask' | 'bid') => known(Number(selectAdsRate(undefined, coin, side) ?? Number.NaN));

/** How much today's price differs from yesterday's, in percent. */
function oneDayChange(prices: CoinListPopupData['close_prices_7_days'][string] = []) {
  const [yesterday, today] = prices.slice(-2);
  if (yesterday === undefined || today === undefined) return undefined;
  return known(multiply(divide(subtract(today, yesterday), yesterday), 100));
}

/** The coins that people trade with each other, each with what it costs and brings here now. */
export const buildCoinsData = ({ close_prices_7_days: prices }: CoinListPopupData): CoinListEntry[] =>
  getP2pSupportedCoins().map(coin => ({
    coin,
    coinName: displayCurrencyName(coin),
    oneDayChange: oneDayChange(prices[coin]),
    price: rate(coin, 'ask'),
    sellingPrice: rate(coin, 'bid'),
  }));
