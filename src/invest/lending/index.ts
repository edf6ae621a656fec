/** Lending: what can be supplied to the pool. */
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/store';

type Reserves = Record<string, object | undefined>;

const none: Reserves = {};
const selectReserves = (state: RootState) =>
  (state.lendingAssetList as { lendingAssetListMap?: Reserves } | undefined)?.lendingAssetListMap ?? none;

/** What the lending pool holds, by currency; nothing while lending is not offered. */
export const useLendingAssetListMap = () => useSelector(selectReserves);
