import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { useAvailableFiats } from '../currencies';
import { NoCoins } from '../NoCoins';
import { coinListSlice } from '../slice';
import { useFreshPrices } from '../useFreshPrices';
import { findCoins } from './findCoins';
import { HomeCoinListView } from './HomeCoinListView';
import { heightOf, rowsOf } from './rows';

/** Coins in sight at first, and how many more each press brings: a phone draws that many without a pause. */
const FIRST = 4;
const MORE = 50;

/** What coins cost today, on the phone's home page: to be searched and ordered. */
export function HomeCoinList() {
  const { currency, reload } = useFreshPrices();
  const state = useSelector((state: RootState) => coinListSlice.select(state));
  const { coins, filterCoin, orderBy, orderAscMap, bidAskPriceListMap, error } = state;
  const prices = bidAskPriceListMap[currency.toUpperCase()];
  const [limit, setLimit] = useState(FIRST);
  const found = useMemo(
    () => coins && findCoins(coins, { filterCoin, orderBy, orderAscMap }, prices),
    [coins, filterCoin, orderBy, orderAscMap, prices],
  );
  const hasFailed = !coins && error !== null;
  const rows = useMemo(() => rowsOf(found?.slice(0, limit), hasFailed ? 0 : FIRST), [found, limit, hasFailed]);
  return (
    <>
      <HomeCoinListView
        dataProvider={rows}
        layoutProvider={heightOf}
        fiatSupported={useAvailableFiats().length > 1}
        shouldShowViewMoreButton={found !== undefined && found.length > limit}
        showAllCoins={() => setLimit(limit + MORE)}
      />
      {hasFailed && <NoCoins error={error} onReload={reload} />}
    </>
  );
}
