import { selectTestingFeatures } from '@/core/session';
import type { RootState } from '@/core/store';

/** Some are let in before a project goes on sale. */
export const selectUserCanBuyBeforeReleaseDate = (state: RootState) =>
  selectTestingFeatures(state)?.buy_nft_before_release_date;
