import type { PagingMeta } from '@/core/location/records';
import type { Amount } from '@/core/market/records';

export * from './rooms/records';

/** The network's figures; who is signed in also learns how their own mining stands. */
export interface MiningAnalysis {
  total_mined: Amount;
  total_users: number;
  /** Unix seconds. */
  next_mine_at?: number | null;
  kovra_user_balance?: Amount;
  solo_mining_power_hourly?: number;
  active_downlines?: number;
  inactive_downlines?: number;
  /** Friends with a verified identity who are still missing for the next ambassador level. */
  kyc_referrals_need?: number;
}

export interface MineResult {
  next_mine_at: number;
  kovra_user_balance: Amount;
}

/** A page that opens after mining, with a way on. Each may be empty. */
export interface MineButtonPopup {
  popup_url: string;
  cta_url: string;
  cta_label: string;
}

/** 1: whom the user brought. 2: whom those brought. */
export type DownlinerTier = 1 | 2;

export interface Downliner {
  buyer_id: number;
  username: string;
  kyc_level: number;
  /** Shown as it comes. */
  registration_time: string;
}

export interface DownlinersPage {
  mining_kovras: Downliner[];
  meta: PagingMeta;
}
