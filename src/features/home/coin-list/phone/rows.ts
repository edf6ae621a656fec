import type { ListedCoin } from '../records';

export enum HomeCoinListRowType {
  SEARCH_HEADER = 'SEARCH_HEADER',
  COIN_LOADING = 'COIN_LOADING',
  COIN_HEADER = 'COIN_HEADER',
  COIN_ITEM = 'COIN_ITEM',
  COIN_EMPTY = 'COIN_EMPTY',
}

export interface HomeCoinListRow {
  key: string;
  type: HomeCoinListRowType;
  coin?: ListedCoin;
}

/** In pixels. Whatever stands in place of coins is as high as one. */
export const heightOf = (type: HomeCoinListRowType) =>
  type === HomeCoinListRowType.SEARCH_HEADER ? 60 : type === HomeCoinListRowType.COIN_HEADER ? 32 : 56;

const row = (type: HomeCoinListRowType, key: string = type, coin?: ListedCoin): HomeCoinListRow => ({
  key,
  type,
  coin,
});

/** The phone's list from its title to its last coin. `expected` rows hold the place of coins that are on their way. */
export function rowsOf(coins: ListedCoin[] | undefined, expected: number): HomeCoinListRow[] {
  const heads = [row(HomeCoinListRowType.SEARCH_HEADER), row(HomeCoinListRowType.COIN_HEADER)];
  if (!coins)
    return [...heads, ...Array.from({ length: expected }, (_, at) => row(HomeCoinListRowType.COIN_LOADING, `${at}`))];
  if (coins.length === 0) return [...heads, row(HomeCoinListRowType.COIN_EMPTY)];
  return [...heads, ...coins.map(coin => row(HomeCoinListRowType.COIN_ITEM, coin.coin, coin))];
}
