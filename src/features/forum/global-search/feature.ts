/*
 * Hands the search's slice and its saga to the store.
 */
import type { Feature } from '@/core/store';
import { watchGlobalSearch } from './routine';
import { globalSearchSlice } from './slice';

export const globalSearchFeature: Feature = {
  slices: [globalSearchSlice],
  routines: { globalSearch: watchGlobalSearch },
};
