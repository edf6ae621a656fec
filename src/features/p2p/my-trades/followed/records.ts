import type { PagingMeta } from '@/core/location/records';
import type { Amount } from '@/core/market/records';

/** What can be followed, by the servers' names. */
export const FOLLOWABLE_TYPES = { trade: 'Trade', instantOrder: 'InstantOrder' } as const;
export type FollowableType = (typeof FOLLOWABLE_TYPES)[keyof typeof FOLLOWABLE_TYPES];

/** A finished trade whose value somebody goes on watching. */
export interface FollowedTrade {
  id: number;
  /** Of the trade or swap order. */
  followable_id: number | string;
  ref: string;
  /** "swap" for a swap order. */
  trade_type: 'p2p_buy' | 'p2p_sell' | 'swap' | (string & {});
  source_currency: string;
  source_amount: Amount;
  fiat_currency: string;
  fiat_amount: Amount;
  created_at: string;
}

export interface FollowedAnswer {
  followed_trades: FollowedTrade[];
  meta?: PagingMeta;
}
