import type { Amount } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';
import type { PoolState } from '@/core/market/records';

/** A pool as the list of pools tells of it. */
export interface ListedPool extends PoolState {
  id: number;
  /** "BTC/USDT". */
  name: string;
  /** A fraction: 0.12 is 12 % a year. */
  apr: Amount;
  /** Prices of a range stand at multiples of it. */
  tick_spacing: number;
  current_tick: number;
  tvl_usd: Amount;
  volume_24h_usd: Amount;
}

export interface PoolPage {
  amm_pools: ListedPool[];
  meta: PagingMeta;
}

export type AmmPositionStatus = 'awaiting' | 'starting' | 'started' | 'stopping' | 'verifying' | 'stopped' | 'aborted';

/** What somebody has put into a pool, for a range of prices. */
export interface AmmPosition {
  id: number;
  ref: string;
  status: AmmPositionStatus;
  pool_id: number;
  pool_name: string;
  token0: string;
  token1: string;
  /** What it is made of now. */
  amount0_principal: Amount;
  amount1_principal: Amount;
  /** What it has earned and not paid out yet. */
  fee0: Amount;
  fee1: Amount;
  amounts_principal_usd: Amount;
  fees_usd: Amount;
  tick_lower: number;
  tick_upper: number;
  /** Unix seconds; 0 until then. */
  created_at_timestamp: number;
  started_at_timestamp: number;
  stopped_at_timestamp: number;
  status_explanation?: string | null;
}

export interface AmmPositionPage {
  amm_positions: AmmPosition[];
  meta: PagingMeta;
}

/** A new position as the server is asked for it, in its own mixed spelling. */
export interface AmmPositionRequest {
  token0: string;
  token1: string;
  amount0Desired: Amount;
  amount1Desired: Amount;
  priceScale: number;
  /** A fraction. */
  slippageTolerance: Amount;
  tick_lower: number;
  tick_upper: number;
}
