import { defineSlice, type RootState } from '@/core/store';
import {
  cleanupPreparedTrade,
  prepareTradeWithErrorRedirect,
  type TradePreparatorState,
  updatePreparedTrade,
} from './actions';

const initial: TradePreparatorState = {
  pendingTrade: null,
  pendingTradeOffer: null,
  locationErrorRedirect: null,
  errorCallback: null,
  errorCallbackPayload: null,
};

/** The trade that is about to be opened. It survives the way through the login, but not a logout: it names accounts. */
export const tradePreparatorSlice = defineSlice({
  key: 'tradePreparator',
  initial,
  on: on => {
    on(prepareTradeWithErrorRedirect, (_, prepared) => prepared);
    on(updatePreparedTrade, (state, pendingTrade) => ({ ...state, pendingTrade }));
    on(cleanupPreparedTrade, () => initial);
  },
  resetAtLogout: true,
});

export const selectPreparedTrade = (state: RootState) => tradePreparatorSlice.select(state).pendingTrade;
export const selectPreparedTradeOffer = (state: RootState) => tradePreparatorSlice.select(state).pendingTradeOffer;
