/*
 * Holds the newest orders through repeated loads. Rows stay while a new load runs or fails, and a
 * success replaces them.
 */
import { defineSlice } from '@/core/store';
import type { AmmOrder } from '../../records';
import {
  getVantorixExpressRecentOrders,
  getVantorixExpressRecentOrdersFailed,
  getVantorixExpressRecentOrdersSuccess,
  updateExpressOrder,
} from '../actions';
import { withNews } from '../news/withNews';

interface RecentState {
  isLoading: boolean;
  error: string;
  /**
   * Null until the first success; an empty list means that the user has no orders.
   */
  data: AmmOrder[] | null;
}

export const vantorixExpressRecentOrders = defineSlice<RecentState>({
  key: 'vantorixExpressRecentOrders',
  initial: { isLoading: true, error: '', data: null },
  on: on => {
    // A plain request has no payload and sets the loading flag; one with runInBackground true
    // leaves it off, so the periodic look shows no loading state.
    on(getVantorixExpressRecentOrders, ({ data }, payload) => ({
      isLoading: !payload?.runInBackground,
      error: '',
      data,
    }));
    on(getVantorixExpressRecentOrdersSuccess, (_, data) => ({ isLoading: false, error: '', data }));
    // What was there stays, with a word that it may be old: the next look mends it.
    on(getVantorixExpressRecentOrdersFailed, ({ data }, error) => ({ isLoading: false, error, data }));
    on(updateExpressOrder, (state, order) => ({ ...state, data: withNews(state.data, order) }));
  },
  resetAtLogout: true,
});
