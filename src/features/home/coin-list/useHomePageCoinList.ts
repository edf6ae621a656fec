/*
 * Derives the rows from the coins in the store and keeps the open tab in the component, so
 * changing tabs needs no request.
 */
import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import type { CoinPriceRow } from './records';
import { coinListSlice } from './slice';
import { COIN_LIST_TABS, type CoinListTabValue, coinsOfTab } from './tabs';

/** The rows of the open tab; absent until the list was loaded. */
export function useHomePageCoinList(): [
  rows: CoinPriceRow[] | undefined,
  tab: CoinListTabValue,
  openTab: (tab: CoinListTabValue) => void,
] {
  const coins = useSelector((state: RootState) => coinListSlice.select(state).coins);
  // The first tab depends on the platform: "all" on the web, "popular" on phones.
  const [tab, openTab] = useState(COIN_LIST_TABS[0] as CoinListTabValue);
  const rows = useMemo(() => coins && coinsOfTab(coins, tab), [coins, tab]);
  return [rows, tab, openTab];
}
