import type { PagingMeta } from '@/core/location/records';
import type { TradeWithRole } from '../../trade-room/records';

/** Where a user's trades are looked for, by the servers' names. */
export const tradeTabs = ['active', 'disputed', 'completed', 'closed'] as const;
export type TradeTab = (typeof tradeTabs)[number];

/** Whoever looks for a trade need not know how it stands. */
export const ALL_TABS = 'all';

/** What is asked for. All of it goes to the servers as it stands. */
export interface TradesRequest {
  tradeStatus: string;
  /** A part of a trade's number, its amount, or the partner's name. */
  ref?: string;
  page?: number;
  per_page?: number;
  /** Without a sign of loading: what is shown stays until there is something newer. */
  hideLoading?: boolean;
  /** The phone's screen that was pulled down for it. */
  refreshingScreen?: string;
}

export interface TradesAnswer {
  trades: TradeWithRole[];
  meta?: PagingMeta;
}
