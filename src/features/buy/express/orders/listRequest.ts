import { get } from '@/core/http';
import { type AmmOrderPage, EXPRESS_SOURCE } from '../records';

interface Wanted {
  page: number;
  per_page: number;
  hide_cancelled?: true;
}

/** The user's orders, without those that were placed elsewhere. */
export const getExpressOrders = (wanted: Wanted) =>
  get<AmmOrderPage>('/api/v1/amm_orders', { ...wanted, sources: [EXPRESS_SOURCE] });
