/*
 * Holds the latest known request, whether it came from a load or from the socket.
 */
import { defineSlice } from '@/core/store';
import {
  loadCrossCountryTradeRequest,
  loadCrossCountryTradeRequestError,
  loadCrossCountryTradeRequestSuccess,
  updateCrossCountryTradeRequest,
} from '../actions';
import type { CrossCountryTradeRequest } from '../records';

interface RequestStatusState {
  /** Null when nobody has asked yet, absent as long as that is not known. */
  request?: CrossCountryTradeRequest | null;
  loading: boolean;
  error?: unknown;
}

export const crossCountryTradeRequest = defineSlice({
  key: 'crossCountryTradeRequest',
  initial: { loading: false } as RequestStatusState,
  on: on => {
    // Keeps the request and any error in place, so a reload does not blank the page.
    on(loadCrossCountryTradeRequest, state => ({ ...state, loading: true }));
    // Builds the state anew, which drops an earlier error.
    on(loadCrossCountryTradeRequestSuccess, (_, { request }) => ({ request, loading: false }));
    // Drops the request as well, so it becomes undefined and the page shows the failure.
    on(loadCrossCountryTradeRequestError, (_, { error }) => ({ error, loading: false }));
    // Replaces the whole request, so an update must carry all its fields.
    on(updateCrossCountryTradeRequest, (state, { crossCountryTradeRequest: request }) => ({ ...state, request }));
  },
  resetAtLogout: true,
});
