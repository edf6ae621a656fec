/**
 * The pool in which coins are lent, and borrowed against. Whoever owns a coin reads here whether the pool takes it; the
 * pages stand in the folders below and come when somebody opens them.
 */
import { useSelector } from 'react-redux';
import { lendingAssetList } from './slice';

export { lendingAssetListFeature } from './feature';

/** What the lending pool holds, by currency; nothing while lending is not offered. */
export const useLendingAssetListMap = () => useSelector(lendingAssetList.select).lendingAssetListMap;
export const useLendingActiveTab = () => useSelector(lendingAssetList.select).activeTab;
export const useLendingCurrency = () => useSelector(lendingAssetList.select).currency;
