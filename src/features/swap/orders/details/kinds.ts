import type { OrderKind } from '../orderPage';
import { defineOrderDetails, type OrderDetails } from './defineOrderDetails';

/** What the pages of the three kinds of order differ in. */
export const detailsOf: Record<OrderKind, OrderDetails> = {
  book: defineOrderDetails({
    key: 'swapDetails',
    type: 'vantorix/swap/details',
    fetchType: 'FETCH_SWAP',
    path: '/api/v1/swap_orders',
    keepsShown: false,
  }),
  pool: defineOrderDetails({
    key: 'swapAmmDetails',
    type: 'vantorix/swap-amm/details',
    fetchType: 'FETCH_SWAP',
    path: '/api/v1/amm_orders',
    keepsShown: true,
  }),
  poolLimit: defineOrderDetails({
    key: 'swapAmmLimitDetails',
    type: 'vantorix/swap-amm-limit/details',
    fetchType: 'FETCH_SWAP_AMM_LIMIT',
    path: '/api/v1/limit_orders',
    keepsShown: true,
  }),
};
