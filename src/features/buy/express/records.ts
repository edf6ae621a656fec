import type { PagingMeta } from '@/core/location/records';
import type { SwapOrder } from '@/features/swap/orders/records';

/** What the user does: they buy coins for their country's money, or sell them for it. */
export type OfferType = 'buy' | 'sell';

/** Names the orders that are placed here, when they are created and when they are listed. */
export const EXPRESS_SOURCE = 'vantorix_express';

/** One order through the pools. */
export interface AmmOrder extends SwapOrder {
  id: number;
}

/** Newest first. */
export interface AmmOrderPage {
  amm_orders?: AmmOrder[];
  meta?: PagingMeta;
}
