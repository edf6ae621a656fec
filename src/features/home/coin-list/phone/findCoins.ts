import { displayCurrencyName, divide } from '@/core/amounts';
import type { CoinOrder, ListedCoin, PriceRecords } from '../records';

interface Wish {
  filterCoin: string;
  orderBy: CoinOrder | '';
  orderAscMap: Partial<Record<CoinOrder, boolean>>;
}

/** The coins whose name or code holds what somebody typed, in the order that they chose. */
export function findCoins(coins: ListedCoin[], { filterCoin, orderBy, orderAscMap }: Wish, prices: PriceRecords = {}) {
  const text = filterCoin.trim().toLowerCase();
  const found = coins.filter(({ coin }) => `${coin}\n${displayCurrencyName(coin)}`.toLowerCase().includes(text));
  if (!orderBy) return found;
  const compare = orderBy === 'coin' ? byCode : byChange(prices);
  return found.sort((one, other) => (orderAscMap[orderBy] ? compare(one, other) : compare(other, one)));
}

const byCode = (one: ListedCoin, other: ListedCoin) => one.coin.localeCompare(other.coin);

/** How the price went within seven days. What is not known counts as unmoved. */
const byChange = (prices: PriceRecords) => (one: ListedCoin, other: ListedCoin) =>
  growthOf(prices[one.coinPair]?.close_prices_7_days) - growthOf(prices[other.coinPair]?.close_prices_7_days);

const growthOf = ([first, ...later]: number[] = []) =>
  first && later.length > 0 ? divide(later.at(-1) ?? 1, first) : 1;
