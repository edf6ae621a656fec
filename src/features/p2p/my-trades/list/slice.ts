import type { PagingMeta } from '@/core/location/records';
import { defineSlice, type RootState } from '@/core/store';
import type { TradeWithRole } from '../../trade-room/records';
import { loadMyTrades, loadTradesError, loadTradesSuccess, myTradeChanged } from './actions';
import type { TradesRequest } from './records';

export interface TradesEntry {
  loading: boolean;
  error: string | null;
  /** In the servers' order; null before the first answer and after a failure. */
  tradesWithRoles: TradeWithRole[] | null;
  /** What was asked for last. */
  filters: Partial<TradesRequest>;
  meta?: PagingMeta;
}

type TradesLists = Record<string, TradesEntry | undefined>;

const nothing: TradesEntry = { error: null, loading: true, tradesWithRoles: null, filters: {} };

const change = (state: TradesLists, tradeStatus: string, next: Partial<TradesEntry>): TradesLists => ({
  ...state,
  [tradeStatus]: { ...(state[tradeStatus] ?? nothing), ...next },
});

/** An answer can be older than the news that came while it was on its way. */
const newerOf = (one: TradeWithRole, other?: TradeWithRole) =>
  other && (other.moment ?? 0) > (one.moment ?? 0) ? other : one;

/** The user's trades, by how they stand. */
export const tradesListSlice = defineSlice<TradesLists>({
  key: 'tradesList',
  initial: { active: nothing, disputed: nothing, closed: nothing, completed: nothing },
  on: on => {
    on(loadMyTrades, (state, request) =>
      change(state, request.tradeStatus, { loading: !request.hideLoading, error: null, filters: request }),
    );
    on(loadTradesSuccess, (state, { tradesWithRoles, tradeStatus }, { meta }) => {
      const known = state[tradeStatus]?.tradesWithRoles ?? [];
      return change(state, tradeStatus, {
        loading: false,
        error: null,
        meta,
        tradesWithRoles: tradesWithRoles.map(one =>
          newerOf(
            one,
            known.find(({ trade }) => trade.id === one.trade.id),
          ),
        ),
      });
    });
    on(loadTradesError, (state, { error, tradeStatus }) => {
      // Somebody may be paying by what a quiet look was to bring up to date.
      const { filters, tradesWithRoles } = state[tradeStatus] ?? nothing;
      return change(state, tradeStatus, {
        loading: false,
        error: error.message,
        tradesWithRoles: filters.hideLoading ? tradesWithRoles : null,
      });
    });
    on(myTradeChanged, (state, news) =>
      Object.fromEntries(
        Object.entries(state).map(([tradeStatus, entry = nothing]) => [
          tradeStatus,
          {
            ...entry,
            tradesWithRoles: entry.tradesWithRoles?.map(one => (one.trade.id === news.trade.id ? news : one)) ?? null,
          },
        ]),
      ),
    );
  },
  resetAtLogout: true,
});

export const selectTradesEntry = (tradeStatus: string) => (state: RootState) =>
  tradesListSlice.select(state)[tradeStatus] ?? nothing;
