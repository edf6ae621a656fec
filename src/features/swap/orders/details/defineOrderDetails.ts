import { call, fork, put, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, segment } from '@/core/http';
import { keepFollowing } from '@/core/socket';
import { type ActionOf, action, defineSlice, type Feature, untilLogout } from '@/core/store';
import { joinSwapOrders } from '../followSwapOrders';
import type { SwapOrder } from '../records';

interface OrderDetailsState {
  swap: SwapOrder | null;
  /** Also before the first one was asked for. */
  loading: boolean;
  /** Why the last load failed; it counts only as long as there is no order to show. */
  error: string | null;
}

interface Definition {
  key: string;
  /** What the types of its actions begin with. */
  type: string;
  fetchType: string;
  /** The requests of its kind of order. */
  path: string;
  /** An order that is opened again stays on screen while it is loaded. */
  keepsShown: boolean;
}

/** What the page of one kind of order keeps in the store, and who loads and follows the order. */
export function defineOrderDetails({ key, type, fetchType, path, keepsShown }: Definition) {
  const fetchSwap = action<{ ref: string; refreshingScreen?: string }>(`${type}/${fetchType}`);
  /** What may have changed unheard. Nobody sees it working. */
  const fetchAgain = action<{ ref: string }>(`${type}/FETCH_AGAIN`);
  const fetchSwapSuccess = action<{ swap: SwapOrder }>(`${type}/FETCH_SWAP_SUCCESS`);
  const fetchSwapError = action<{ error: string }>(`${type}/FETCH_SWAP_ERROR`);
  /** The payload is the order's ref: on phones the pages of two orders can lie on one another. */
  const subscribeSwapUpdates = action<string>(`${type}/SUBSCRIBE_SWAP_UPDATES`);
  const unsubscribeSwapUpdates = action<string>(`${type}/UNSUBSCRIBE_SWAP_UPDATES`);
  /** News of any of the user's orders. */
  const onUpdateSwap = action<SwapOrder>(`${type}/EVENT_UPDATE_SWAP`);

  const slice = defineSlice<OrderDetailsState>({
    key,
    initial: { swap: null, loading: true, error: null },
    on: on => {
      on(fetchSwap, (state, { ref, refreshingScreen }) =>
        state.swap?.ref === ref && (keepsShown || refreshingScreen)
          ? state
          : { swap: null, loading: true, error: null },
      );
      on(fetchSwapSuccess, (state, { swap }) => ({ ...state, swap, loading: false }));
      on(fetchSwapError, (state, { error }) => ({ ...state, loading: false, error }));
      on(onUpdateSwap, (state, swap) => (state.swap?.ref === swap.ref ? { ...state, swap } : state));
    },
    resetAtLogout: true,
  });

  function* load({ payload: { ref } }: ActionOf<typeof fetchSwap>) {
    try {
      yield* put(fetchSwapSuccess({ swap: yield* call(get<SwapOrder>, `${path}/${segment(ref)}`) }));
    } catch (error) {
      yield* put(fetchSwapError({ error: failureOf(error, 'fetching_data_error').message }));
    }
  }
  function* hear(order: SwapOrder) {
    yield* put(onUpdateSwap(order));
  }
  function* catchUp(ref: string) {
    yield* put(fetchAgain({ ref }));
  }
  function* watch() {
    yield* takeLatest([fetchSwap, fetchAgain], endsRefresh(load));
    yield* fork(keepFollowing, {
      open: subscribeSwapUpdates,
      close: unsubscribeSwapUpdates,
      join: () => joinSwapOrders(hear),
      catchUp,
    });
  }
  const feature: Feature = { slices: [slice], routines: { [`watch_${key}`]: untilLogout(watch) } };
  return { fetchSwap, subscribeSwapUpdates, unsubscribeSwapUpdates, slice, feature };
}

export type OrderDetails = ReturnType<typeof defineOrderDetails>;
