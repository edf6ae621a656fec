/*
 * Reads the form's state for components and sagas. Most selectors pick one field;
 * selectSwapQuoteStatus derives its answer from several, so that no stored status can fall behind
 * the inputs.
 */
import type { RootState } from '@/core/store';
import { isQuoteFor } from './isQuoteFor';
import type { SwapInputErrors, SwapInputName } from './records';
import { swapFormSlice } from './slice';

export const selectSwapFormState = swapFormSlice.select;
export const selectSwapFormSourceCoin = (state: RootState) => selectSwapFormState(state).sourceCoin;
export const selectSwapFormDestinationCoin = (state: RootState) => selectSwapFormState(state).destinationCoin;
export const selectSwapFormOrderType = (state: RootState) => selectSwapFormState(state).orderType;
export const selectSwapFormInput = (state: RootState, name: SwapInputName) =>
  selectSwapFormState(state).inputValues[name];
/**
 * A field that was never touched has no entry, which reads as false.
 */
export const selectSwapFormTouched = (state: RootState, name: SwapInputName) =>
  Boolean(selectSwapFormState(state).inputTouched[name]);
export const selectSwapFormError = <Name extends keyof SwapInputErrors>(state: RootState, name: Name) =>
  selectSwapFormState(state).inputErrors[name];
export const selectSwapFormSlippageTolerance = (state: RootState) => selectSwapFormState(state).slippageTolerance;
export const selectSwapFormCountry = (state: RootState) => selectSwapFormState(state).country;
export const selectSwapFormInstantSwapRate = (state: RootState) => selectSwapFormState(state).instantSwapRate;
export const selectSwapFormShowChart = (state: RootState) => selectSwapFormState(state).showChart;

/**
 * How the form's quote stands. Only a "ready" one may be confirmed: it belongs to exactly what stands in the fields. An
 * "unavailable" one means that nobody takes the amount now.
 */
export function selectSwapQuoteStatus(state: RootState): 'empty' | 'waiting' | 'ready' | 'unavailable' {
  const form = selectSwapFormState(state);
  const { lastAmountInputName, inputValues, orderType, quotedFor } = form;
  // A price that nobody named yet comes with the quote.
  const price = orderType === 'limit' ? (inputValues.limitPrice ?? null) : null;
  // Null, for a market order or a price not yet named, is no obstacle. A price that is there but
  // empty or "0" is, and the status is then "empty".
  const isPriceMissing = price !== null && !(Number(price) > 0);
  // Only the field typed in last counts; the other one is the result and may well be blank.
  if (isPriceMissing || !(Number(inputValues[lastAmountInputName]) > 0)) return 'empty';
  // This must come before the look at the result: after a change from 1 to 2 the old result still
  // stands in the other field and would pass for "ready".
  if (!isQuoteFor(form, quotedFor)) return 'waiting';
  const other = lastAmountInputName === 'sourceAmount' ? 'destinationAmount' : 'sourceAmount';
  // The quote fits, yet brought no amount: a destination of 1e30 leaves the source as an empty
  // text, which counts as 0.
  return Number(inputValues[other]) > 0 ? 'ready' : 'unavailable';
}
