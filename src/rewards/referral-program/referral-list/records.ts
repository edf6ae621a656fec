/*
 * Describes a list of give-away operations together with its paging data.
 */
import type { PagingMeta } from '@/core/location/records';
import type { CoinGiveAwayByStageOperation } from '../records';

export interface ReferralList {
  coin_give_away_by_stage_operations: CoinGiveAwayByStageOperation[];
  meta: PagingMeta;
}
