/*
 * Bundles the list's slice and saga for the store.
 */
import type { Feature } from '@/core/store';
import { watchPoolList } from './routine';
import { poolListSlice } from './slice';

export const poolListFeature: Feature = { slices: [poolListSlice], routines: { watchPoolList } };
