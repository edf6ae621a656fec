import type { CoinListEntry, CoinOrder } from '@/ui/shared/coin-list/useCoinListTable';

/** What is not known comes last, whichever way the list is read. Without an order the most traded coins come first. */
export function sortCoins(coins: CoinListEntry[], order?: CoinOrder) {
  if (!order) return coins;
  const { field, descends } = order;
  return [...coins].sort(({ [field]: one }, { [field]: other }) => {
    if (one === undefined || other === undefined) return Number(one === undefined) - Number(other === undefined);
    const before = typeof one === 'string' ? one.localeCompare(String(other)) : one - Number(other);
    return descends ? -before : before;
  });
}
