import type { Feature } from '@/core/store';
import { showFirstPrices } from './requests';
import { watchCoinList } from './routine';
import { coinListSlice } from './slice';

/** What all lists of coin prices share. */
export const coinListFeature: Feature = { slices: [coinListSlice], routines: { watchCoinList, showFirstPrices } };
