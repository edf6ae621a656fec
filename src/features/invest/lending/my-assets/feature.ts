/*
 * Couples the position's slice with the saga that fills it, run through untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchMyAssetList } from './routine';
import { myAssetList } from './slice';

export const myAssetListFeature: Feature = {
  slices: [myAssetList],
  routines: { watchMyAssets: untilLogout(watchMyAssetList) },
};
