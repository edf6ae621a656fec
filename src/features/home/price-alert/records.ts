import type { Amount } from '@/core/amounts';

/** When an alert fires. */
export type PriceType = 'price_rises_above' | 'price_drops_to';

/** What somebody wants to be told of. Codes in lower case. */
export interface PriceAlert {
  coin_currency: string;
  fiat_currency: string;
  price_type: PriceType;
  /** The price that is waited for. */
  fiat_amount: number;
  /** What the coin cost when the alert was made. */
  market_fiat_amount: Amount;
}

/** One that the server keeps. It switches itself off when it fires. */
export interface KeptPriceAlert extends PriceAlert {
  id: number;
  active: boolean;
  /** Unix seconds. */
  created_at: number;
  triggered_at: number | null;
}

/** A coin whose price can be watched. */
export interface AlertCoin {
  /** Lower case. */
  currency: string;
  name: string;
}
