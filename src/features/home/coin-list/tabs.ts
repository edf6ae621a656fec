import { isWeb } from '@/platform/target';
import type { ListedCoin } from './records';

export type CoinListTabValue = 'all' | 'popular' | 'gainers' | 'losers';

/** Phones have a list of all coins elsewhere. */
export const COIN_LIST_TABS: CoinListTabValue[] = [
  ...(isWeb ? (['all'] as const) : []),
  'popular',
  'gainers',
  'losers',
];

const changeOf = ({ priceChange = 0 }: ListedCoin) => priceChange;

/** The coins of a tab, from all of them by what is traded. Of two that changed as much the more traded one comes first. */
export function coinsOfTab(coins: ListedCoin[], tab: CoinListTabValue) {
  if (tab === 'popular') return coins.filter(({ isPopular }) => isPopular);
  if (tab === 'gainers') return coins.filter(coin => changeOf(coin) > 0).sort((a, b) => changeOf(b) - changeOf(a));
  if (tab === 'losers') return coins.filter(coin => changeOf(coin) < 0).sort((a, b) => changeOf(a) - changeOf(b));
  return coins;
}
