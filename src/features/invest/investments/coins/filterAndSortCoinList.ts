import { exactly } from '@/core/amounts/decimals';
import { normalizedCoinsMap } from './metrics';
import type { AltcoinOrder, AltcoinRecord } from './records';

interface Listing {
  altcoinListMap: Record<string, AltcoinRecord>;
  filterCoin: string;
  /** Without one, the coins stand as the server sent them. */
  orderBy: AltcoinOrder | '';
  orderAscMap: Partial<Record<AltcoinOrder, boolean>>;
}

/** The codes to show. Coins of which nothing is known stand last, whichever way the others stand. */
export function filterAndSortCoinList({ altcoinListMap, filterCoin, orderBy, orderAscMap }: Listing) {
  const wanted = filterCoin.toLowerCase();
  const found = Object.keys(altcoinListMap).filter(coin => {
    const { currency = '', name = '' } = altcoinListMap[coin] ?? {};
    return currency.toLowerCase().includes(wanted) || name.toLowerCase().includes(wanted);
  });
  if (!orderBy) return found;

  const metrics = normalizedCoinsMap(altcoinListMap);
  const direction = orderAscMap[orderBy] ? 1 : -1;
  const ranked = found.map(coin => ({ coin, value: exactly(metrics[coin]?.[orderBy]) }));
  return [
    ...ranked.filter(({ value }) => value).sort((a, b) => direction * (a.value?.cmp(b.value ?? 0) ?? 0)),
    ...ranked.filter(({ value }) => !value),
  ].map(({ coin }) => coin);
}
