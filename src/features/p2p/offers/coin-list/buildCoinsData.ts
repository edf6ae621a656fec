import { displayCurrencyName, divide, getP2pSupportedCoins, multiply, subtract } from '@/core/amounts';
import { selectAdsRate } from '@/core/market';
import type { CoinListEntry } from '@/ui/shared/coin-list/useCoinListTable';
import type { CoinListPopupData } from './records';

const HOURS_A_DAY = 24;

const known = (value: number) => (Number.isFinite(value) ? value : undefined);
const rate = (coin: string, side: 'ask' | 'bid') => known(Number(selectAdsRate(undefined, coin, side) ?? Number.NaN));

/** How much the price of now differs from the one of a day ago, in percent. */
export function oneDayChange(prices: CoinListPopupData['close_prices_7_days'][string] = []) {
  const [before, now] = [prices.at(-1 - HOURS_A_DAY), prices.at(-1)];
  if (before === undefined || now === undefined) return undefined;
  return known(multiply(divide(subtract(now, before), before), 100));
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
