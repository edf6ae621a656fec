import { action } from '@/core/store/action';
import type { LendingPosition } from '../records';

const type = (name: string) => `vantorix/lending/assetList/${name}`;

interface Asked {
  refreshingScreen?: string;
  /** Asked again by itself: what failed then is told where the figures stand, and not above each page. */
  isQuiet?: boolean;
}

/** Loads what the user has in the pool, and owes it. */
export const fetchMyAssetList = action<Asked | undefined>(type('FETCH_LENDING_MY_ASSET_LIST'));
export const fetchMyAssetListSuccess = action<LendingPosition>(type('FETCH_LENDING_MY_ASSET_LIST_SUCCESS'));
export const fetchMyAssetListError = action<{ message: string }>(type('FETCH_LENDING_MY_ASSET_LIST_ERROR'));
