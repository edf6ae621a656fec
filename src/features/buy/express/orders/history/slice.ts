/*
 * Keeps the open page of past orders together with its loading flag, error and paging facts. A
 * request empties the rows, and its success or failure then settles the state. Live updates change
 * rows between requests without touching the rest.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice, type RootState } from '@/core/store';
import type { AmmOrder } from '../../records';
import {
  getVantorixExpressHistoricalOrders,
  getVantorixExpressHistoricalOrdersFailed,
  getVantorixExpressHistoricalOrdersSuccess,
  updateExpressOrder,
} from '../actions';
import { withNews } from '../news/withNews';

export const PER_PAGE = 10;

interface HistoryState {
  orders: {
    isLoading: boolean;
    error: string;
    /** Of the open page; nothing until they are there. */
    data: AmmOrder[] | null;
    meta: PagingMeta;
  };
}

export const vantorixExpressHistory = defineSlice<HistoryState>({
  key: 'vantorixExpressHistory',
  initial: { orders: { isLoading: true, error: '', data: null, meta: { current_page: 1, per_page: PER_PAGE } } },
  on: on => {
    // The rows go but the paging facts stay, so the page position is still known during a load and
    // after a failure.
    on(getVantorixExpressHistoricalOrders, ({ orders: { meta } }) => ({
      orders: { isLoading: true, error: '', data: null, meta },
    }));
    on(getVantorixExpressHistoricalOrdersSuccess, (_, { orders: data, meta }) => ({
      orders: { isLoading: false, error: '', data, meta },
    }));
    on(getVantorixExpressHistoricalOrdersFailed, ({ orders: { meta } }, error) => ({
      orders: { isLoading: false, error, data: null, meta },
    }));
    // An order that is not on this page changes nothing, and rows that are still null stay null.
    on(updateExpressOrder, ({ orders }, order) => ({ orders: { ...orders, data: withNews(orders.data, order) } }));
  },
  resetAtLogout: true,
});

export const selectVantorixExpressHistory = (state: RootState) => vantorixExpressHistory.select(state).orders;
