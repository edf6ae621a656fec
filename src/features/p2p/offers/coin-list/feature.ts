/*
 * Bundles the popup's state and its saga for the store.
 */
import type { Feature } from '@/core/store';
import { watchCoinListPopup } from './routine';
import { coinListPopupSlice } from './slice';

export const coinListFeature: Feature = { slices: [coinListPopupSlice], routines: { watchCoinListPopup } };
