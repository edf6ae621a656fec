import type { Amount } from '@/core/amounts';

/** An order as it is typed. */
export interface MarketFormValues {
  /** How many NFTs. */
  quantity: Amount | undefined;
  /** USDT for one. */
  price: Amount | undefined;
}

export const buyFormInitialValues: MarketFormValues = { quantity: undefined, price: undefined };
export const sellFormInitialValues: MarketFormValues = { quantity: undefined, price: undefined };
