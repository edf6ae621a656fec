import type { Amount } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';

/** Which vouchers are asked for: those that can be used, or those that no longer can. */
export const SCOPED = { AVAILABLE: 'available', UNAVAILABLE: 'unavailable' } as const;
export type VoucherScope = (typeof SCOPED)[keyof typeof SCOPED];

/** What the exchange gives back of something, once. */
export interface UserVoucher {
  /** The user's own; others have the same voucher under another. */
  id: number;
  voucher_id: number;
  /** Names it in an order. */
  code: string;
  title: string;
  /** A "pending" one has not begun yet. */
  status: 'active' | 'pending' | 'used' | 'expired';
  /** What it is for. */
  type: 'swap' | 'lending' | 'other';
  /** Unix seconds. */
  started_at_timestamp: number;
  expired_at_timestamp: number;
  cashback_percentage: Amount;
  /** An order that is worth less gets nothing back. */
  min_volume_usdt: Amount;
  max_cashback_usdt: Amount;
}

export interface UserVouchers {
  user_vouchers?: UserVoucher[];
  meta?: PagingMeta;
}
