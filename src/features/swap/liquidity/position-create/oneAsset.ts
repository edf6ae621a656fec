import { useSelector } from 'react-redux';
import { selectServerEnv } from '@/core/env';
import { selectTestingFeatures } from '@/core/session';
import type { RootState } from '@/core/store';

/** Whether somebody may pay with one of the two coins alone. */
export const selectAmmPositionWithOneAssetPublished = (state: RootState) =>
  selectServerEnv<boolean>(state, 'amm_position_with_one_asset_published') === true ||
  Boolean(selectTestingFeatures(state)?.amm_position_with_one_asset);

export const useAmmPositionWithOneAssetPublished = () => useSelector(selectAmmPositionWithOneAssetPublished);
