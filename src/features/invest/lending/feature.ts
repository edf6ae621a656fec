/*
 * Joins the lending slice and its watching routine into one feature for the store.
 */
import type { Feature } from '@/core/store';
import { watchLendingAssetList } from './routine';
import { lendingAssetList } from './slice';

export const lendingAssetListFeature: Feature = {
  slices: [lendingAssetList],
  routines: { watchLendingAssetList },
};
