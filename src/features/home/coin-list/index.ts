/** What coins cost today: the lists of the home page on both faces, and the picker of coins for buying in one step. */
export { CoinList, CoinList as CoinListTable } from './CoinList';
export { CoinListHeader } from './CoinListHeader';
export { coinListFeature } from './feature';
export { NewCoinListSection } from './NewCoinListSection';
export { HomeCoinList } from './phone/HomeCoinList';
export { askForFirstPrices } from './requests';
export { watchCoinList } from './routine';
export { coinListSlice, selectSelectedFiat, useCoinListLoading } from './slice';
