/** The list of coins from which somebody chooses the market to see. The popup itself is fetched when it is opened. */
export { buildCoinsData, oneDayChange } from './buildCoinsData';
export { coinListFeature } from './feature';
export { watchCoinListPopup } from './routine';
export { coinListPopupSlice, selectCoinListPopupData } from './slice';
