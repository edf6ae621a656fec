import { defineSlice, type RootState, throttleTimeFast } from '@/core/store';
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

/** As long as a login may take. Later nobody remembers what they were about to buy. */
const HALF_AN_HOUR = 1_800_000;
type Kept = Partial<TradePreparatorState> & { until?: number };

/**
 * The trade that is about to be opened. It survives the way through the login, whose mail may open the app anew, but not
 * a logout: it names accounts.
 */
export const tradePreparatorSlice = defineSlice({
  key: 'tradePreparator',
  initial,
  on: on => {
    on(prepareTradeWithErrorRedirect, (_, prepared) => prepared);
    on(updatePreparedTrade, (state, pendingTrade) => ({ ...state, pendingTrade }));
    on(cleanupPreparedTrade, () => initial);
  },
  resetAtLogout: true,
  persist: {
    throttle: throttleTimeFast,
    write: (state): Kept => ({ ...state, until: Date.now() + HALF_AN_HOUR }),
    read: ({ until = 0, ...saved }: Kept) => (until < Date.now() ? {} : saved),
  },
});

export const selectPreparedTrade = (state: RootState) => tradePreparatorSlice.select(state).pendingTrade;
export const selectPreparedTradeOffer = (state: RootState) => tradePreparatorSlice.select(state).pendingTradeOffer;
/** The page on which it was described, filled in as it was. */
export const selectPreparedTradeOrigin = (state: RootState) => tradePreparatorSlice.select(state).locationErrorRedirect;
