/*
 * Holds the one order that the detail page shows, together with the state of its request.
 * Requests, their answers and updates from elsewhere all write to the same data field, and the
 * page compares its ref before showing it.
 */
import { defineSlice } from '@/core/store';
import type { AmmOrder } from '../../records';
import {
  getVantorixExpressOrderDetail,
  getVantorixExpressOrderDetailFailed,
  getVantorixExpressOrderDetailSuccess,
  updateExpressOrder,
} from '../actions';

interface DetailState {
  /**
   * Starts as true, before anything was asked for.
   */
  isLoading: boolean;
  error: string;
  data: AmmOrder | null;
}

export const vantorixExpressDetail = defineSlice<DetailState>({
  key: 'vantorixExpressDetail',
  initial: { isLoading: true, error: '', data: null },
  on: on => {
    // The same order stays on screen while it is asked how it stands.
    on(getVantorixExpressOrderDetail, ({ data }, ref) => ({
      isLoading: true,
      error: '',
      data: data?.ref === ref ? data : null,
    }));
    on(getVantorixExpressOrderDetailSuccess, (_, data) => ({ isLoading: false, error: '', data }));
    // Keeps the data, so a failed repeat doesn't take away an order that is already on screen.
    on(getVantorixExpressOrderDetailFailed, ({ data }, error) => ({ isLoading: false, error, data }));
    // An update for another order returns the very same state object, which leaves the slice
    // unchanged.
    on(updateExpressOrder, (state, order) => (state.data?.ref === order.ref ? { ...state, data: order } : state));
  },
  resetAtLogout: true,
});
