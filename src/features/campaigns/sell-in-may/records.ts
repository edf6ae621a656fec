import type { Amount } from '@/core/amounts';

/** Why somebody may open boxes: because a day has begun, or because they have traded. */
export type SpinType = 'daily' | 'trade';

export interface BoxesLeft {
  spin_type: SpinType;
  left: number;
  /** Unix seconds; absent when no time brings the next one. */
  next_at_timestamp?: number | null;
}

export interface WonGift {
  amount: Amount;
  /** Lower case. */
  currency: string;
  won_at_timestamp: number;
}

/** The campaign as it stands for one user. */
export interface SellInMayCampaign {
  id: number;
  name: string;
  end_date: string;
  /** A trade brings a box from this volume on. */
  min_volume_usdt: Amount;
  /** What the user has traded since the campaign began. */
  trade_volume_in_usdt: Amount;
  spins: BoxesLeft[];
  /** Newest first. */
  gifts: WonGift[];
}
