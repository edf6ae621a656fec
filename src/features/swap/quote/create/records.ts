import type { Amount } from '@/core/amounts';

/** What a swap through the pools can pay for. */
export const PAYABLE_TYPES = {
  INVESTMENT: 'Investment',
  MERCHANT_CHARGE: 'MerchantCharge',
  AMM_POSITION: 'AmmPosition',
} as const;

/** How long a stretch the price chart shows. */
export type PriceTimeWindow = 'day' | 'week' | 'month' | 'year';

/** What one `token0` cost in `token1`, oldest first. */
export interface SwapPriceData {
  open_price: Amount;
  current_price: Amount;
  prices: {
    /** Unix seconds. */
    timestamp: number;
    price: Amount;
  }[];
}
