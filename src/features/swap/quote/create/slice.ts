import { defineSlice, type RootState } from '@/core/store';
import type { SwapOrder } from '../../orders/records';
import {
  createSwap,
  createSwapAmm,
  createSwapAmmLimit,
  createSwapError,
  createSwapSuccess,
  fetchPriceData,
  fetchPriceDataError,
  fetchPriceDataSuccess,
  placedSwapEnded,
  resetCreateSwapResult,
} from './actions';
import type { SwapPriceData } from './records';

interface SwapCreateState {
  /** As it was placed, until it has ended: its page and the lists of orders follow it. */
  swap: SwapOrder | null;
  /** From the press until the result was seen, or the swap failed. */
  creating: boolean;
  error: string | null;
  /** Absent while it is loading, null after a load that failed. */
  priceData?: SwapPriceData | null;
}

const idle = { swap: null, creating: false, error: null };
const begin = (state: SwapCreateState) => ({ ...state, ...idle, creating: true });

export const swapCreateSlice = defineSlice<SwapCreateState>({
  key: 'swapCreate',
  initial: idle,
  on: on => {
    on(createSwap, begin);
    on(createSwapAmm, begin);
    on(createSwapAmmLimit, begin);
    on(createSwapSuccess, (state, { swap }) => ({ ...state, swap, creating: true }));
    on(createSwapError, (state, { error }) => ({ ...state, creating: false, error }));
    on(placedSwapEnded, (state, { swap }) => (swap.ref === state.swap?.ref ? { ...state, swap } : state));
    on(resetCreateSwapResult, state => ({ ...state, ...idle }));
    on(fetchPriceData, state => ({ ...state, priceData: undefined })); // what is there belongs to another pair or time
    on(fetchPriceDataSuccess, (state, { priceData }) => ({ ...state, priceData }));
    on(fetchPriceDataError, state => ({ ...state, priceData: null }));
  },
  resetAtLogout: true,
});

/** A swap is on its way to the server: whoever presses again would place another. */
export const selectSwapCreating = (state: RootState) => {
  const { creating, swap } = swapCreateSlice.select(state);
  return creating && !swap;
};
export const selectSwapIsProcessing = (state: RootState) =>
  ['placing', 'executing'].includes(swapCreateSlice.select(state).swap?.status ?? '');
export const selectSwapCreateError = (state: RootState) => swapCreateSlice.select(state).error;
export const selectSwapCreatePriceData = (state: RootState) => swapCreateSlice.select(state).priceData;
export const selectSwapCreateHavePriceData = (state: RootState) => Boolean(selectSwapCreatePriceData(state));
