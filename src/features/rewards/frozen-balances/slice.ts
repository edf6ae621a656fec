import type { ApiError } from '@/core/http';
import { defineSlice } from '@/core/store';
import { loadFrozenBalances, loadFrozenBalancesError, loadFrozenBalancesSuccess } from './actions';
import type { FrozenBalances } from './records';

interface FrozenBalancesState {
  /** Whose record is held or on its way. */
  currency?: string;
  error: ApiError | null;
  /** Nothing until it came. */
  frozenBalances?: FrozenBalances;
}

export const frozenBalancesSlice = defineSlice({
  key: 'frozenBalances',
  initial: { error: null } as FrozenBalancesState,
  on: on => {
    // What is known stays while it is asked for anew; what another currency had locked doesn't.
    on(loadFrozenBalances, ({ currency: last, frozenBalances }, { currency }) => ({
      currency,
      error: null,
      frozenBalances: last === currency ? frozenBalances : undefined,
    }));
    on(loadFrozenBalancesSuccess, (state, { frozenBalances }) => ({ ...state, error: null, frozenBalances }));
    on(loadFrozenBalancesError, (state, { error }) => ({ ...state, error, frozenBalances: undefined }));
  },
  resetAtLogout: true,
});
