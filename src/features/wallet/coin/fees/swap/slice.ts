/*
 * Holds the fees of swaps and the last failure to load them.
 */
import { defineSlice } from '@/core/store';
import { loadSwapFees, loadSwapFeesError, loadSwapFeesSuccess } from './actions';

/** In percent; each pair has its own. */
export interface SwapFees {
  atMarketPrice: number[];
  atOwnPrice: number[];
}

export const swapFeesSlice = defineSlice({
  key: 'swapFees',
  initial: { error: null as string | null, fees: undefined as SwapFees | undefined },
  on: on => {
    // The old fees stay during a reload, so the table does not give way to a skeleton.
    on(loadSwapFees, state => ({ ...state, error: null }));
    on(loadSwapFeesSuccess, (_, fees) => ({ error: null, fees }));
    // Fees loaded earlier survive a failure.
    on(loadSwapFeesError, (state, error) => ({ ...state, error }));
  },
});
