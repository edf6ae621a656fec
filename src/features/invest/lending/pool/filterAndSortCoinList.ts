import type { LendingReserve, LendingReserves, LendingType } from '../records';

/** The rate that somebody gets, or pays. */
export const rateOf = (reserve: LendingReserve, type: LendingType) =>
  type === 'borrow' ? reserve.borrow_apy : reserve.supply_apy;

interface Wanted {
  lendingAssetListMap: LendingReserves;
  filterCoin: string;
  /** Empty, or the column of the rates. */
  orderBy: string;
  orderAscMap: Record<string, boolean | undefined>;
  lendingType: LendingType;
}

/** The codes of the coins to show, found by code or name. */
export function filterAndSortCoinList({ lendingAssetListMap, filterCoin, orderBy, orderAscMap, lendingType }: Wanted) {
  const wanted = filterCoin.toLowerCase();
  const found = Object.values(lendingAssetListMap)
    .filter(one => one !== undefined)
    .filter(({ currency, name }) => [currency, name].some(text => text.toLowerCase().includes(wanted)));
  if (orderBy) {
    const direction = orderAscMap[orderBy] ? 1 : -1;
    const rate = (one: LendingReserve) => Number(rateOf(one, lendingType));
    found.sort((one, other) => (rate(one) - rate(other)) * direction);
  }
  return found.map(({ currency }) => currency);
}
