/*
 * Shapes of what the merchant dashboard exchanges with the servers: one page of payments or of
 * products with its paging data, and the query for payments.
 */
import type { PagingMeta } from '@/core/location/records';
import type { MerchantCharge } from '../payment/records';
import type { MerchantProduct } from '../products/records';

export interface ChargePage {
  merchant_charges: MerchantCharge[];
  meta: PagingMeta;
}

export interface ProductPage {
  merchant_products: MerchantProduct[];
  meta: PagingMeta;
}

/** How far back the payments go. */
export type Timeline = '7d' | '30d' | '90d';

export interface ChargeQuery {
  timeline?: Timeline;
  page?: number;
}
