import type { Amount } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';

/** Many people's coins of one kind, which earn together. */
export interface EarnFund {
  id: number;
  name: string;
  coin_currency: string;
  /** Nobody can put anything into it right now. */
  is_full?: boolean;
  /** What the reader has in it: the most that they can take out. */
  current_user_asset_value?: Amount;
  /** These four are ready to be read: "12,400 USDT", "0.01%". */
  asset_under_management?: string;
  tokens_issued?: string;
  management_fee_per_day?: string;
  performance_fee?: string;
}

export interface EarnFundPage {
  earn_funds: EarnFund[];
  meta: PagingMeta;
}

/** Puts coins into a fund, or takes them out. */
export interface FundMove {
  earnFundId: number;
  /** A plain number: "1250.5". */
  coinAmount: string;
}

/** A deposit into a fund, or a withdrawal from it. The money has moved when it is processed. */
export interface EarnEntry {
  id: number;
  earn_fund_id: number;
  coin_currency: string;
  coin_amount: Amount;
  status: 'pending' | 'processed' | 'cancelled';
  /** Unix seconds. */
  created_at_timestamp: number;
}

export interface EarnDepositPage {
  earn_deposits: EarnEntry[];
  meta: PagingMeta;
}

export interface EarnWithdrawalPage {
  earn_withdrawals: EarnEntry[];
  meta: PagingMeta;
}

/** What a fund held in all when it was last brought back into balance. */
export interface EarnRebalanceRecord {
  id: number;
  /** Unix seconds. */
  created_at_timestamp: number;
  tvl: Amount;
}

export interface EarnRebalancePage {
  earn_rebalance_records: EarnRebalanceRecord[];
  meta: PagingMeta;
}
