/** The list of coins from which somebody chooses the market to see. The popup itself is fetched when it is opened. */
import type { Feature } from '@/core/store';
import { watchCoinListPopup } from './routine';
import { coinListPopupSlice } from './slice';

export { buildCoinsData } from './buildCoinsData';
export { selectCoinListPopupData } from './slice';
export { coinListPopupSlice, watchCoinListPopup };

export const coinListFeature: Feature = { slices: [coinListPopupSlice], routines: { watchCoinListPopup } };
