import type { Amount } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';

/** A coin that came from outside to an address of the user. */
export interface CoinDeposit {
  id: number;
  coin_currency: string;
  coin_address: string;
  coin_amount: Amount;
  /** Unix seconds. */
  created_at_timestamp: number;
  /** As the server names it. */
  network?: string;
  tx_hash?: string;
  /** "pending" until the network has confirmed it, then "processed"; there are others. */
  status: string;
}

/** Newest first. */
export interface CoinDepositPage {
  coin_deposits: CoinDeposit[];
  meta: PagingMeta;
}
