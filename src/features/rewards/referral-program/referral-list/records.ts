/*
 * Describes one page of friends as the exchange sends it, and the tabs that filter them.
 */
import type { PagingMeta } from '@/core/location/records';
import type { CoinGiveAwayByStageOperation } from '../records';

export interface ReferralList {
  coin_give_away_by_stage_operations: CoinGiveAwayByStageOperation[];
  meta: PagingMeta;
}

/** The tabs, in their order. */
export const REFERRAL_STATUS = { all: 'all', pending: 'pending', processed: 'processed', expired: 'expired' } as const;
/**
 * Taken from the keys, so each key must equal its value.
 */
export type ReferralTab = keyof typeof REFERRAL_STATUS;
