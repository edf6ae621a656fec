import type { Amount } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';

/** Which vouchers are asked for: those that can be used, or those that no longer can. */
export const SCOPED = { AVAILABLE: 'available', UNAVAILABLE: 'unavailable' } as const;
export type VoucherScope = (typeof SCOPED)[keyof typeof SCOPED];

export const STATUS = { USED: 'used', PENDING: 'pending', EXPIRED: 'expired', ACTIVE: 'active' } as const;
/** Those that cannot be used now. */
export const DISABLED_VOUCHER: string[] = [STATUS.USED, STATUS.EXPIRED, STATUS.PENDING];

/** What the exchange gives back of something, once. */
export interface UserVoucher {
  /** The user's own; others have the same voucher under another. */
  id: number;
  voucher_id: number;
  /** Names it in an order. */
  code: string;
  title: string;
  /** A "pending" one has not begun yet. */
  status: (typeof STATUS)[keyof typeof STATUS];
  /** What it is for. */
  type: 'swap' | 'lending' | 'other';
  /** Unix seconds. */
  started_at_timestamp: number;
  expired_at_timestamp: number;
  cashback_percentage: Amount;
  /** An order that is worth less gets nothing back. */
  min_volume_usdt: Amount;
  /** The most that an order gets back. Of a voucher that needs no order: what comes to the wallet when it is used. */
  max_cashback_usdt: Amount;
}

export interface UserVouchers {
  user_vouchers?: UserVoucher[];
  meta?: PagingMeta;
}

/** What a voucher is after something was done with it. */
export interface ChangedVoucher {
  user_voucher: UserVoucher;
}
