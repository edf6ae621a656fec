/*
 * Holds the form's state and says how each action changes it. Changes that touch several fields at
 * once, such as a new coin or a quote, go through the helpers of merging, while plain settings are
 * replaced in place. The reducers start no work themselves: quotes, checks and the address follow
 * from sagas that listen to the same actions.
 */
import { defineSlice } from '@/core/store';
import { DEFAULT_SLIPPAGE_TOLERANCE } from '../../rules/constants';
import * as actions from './actions';
import { withErrors, withQuote, withStatus, withValues } from './merging';
import type { SwapFormState } from './records';

/**
 * The coins are null and the inputs have no keys until the form is opened, so readers must cope
 * with both.
 */
const initial: SwapFormState = {
  sourceCoin: null,
  destinationCoin: null,
  orderType: 'market',
  tabStatus: 'opening',
  inputValues: {},
  inputTouched: {},
  lastAmountInputName: 'sourceAmount',
  inputErrors: {},
  loaded: false,
  country: null,
  slippageTolerance: DEFAULT_SLIPPAGE_TOLERANCE,
  showChart: false,
  coinPricePrecision: 2,
  mirvaloOptions: [],
};

export const swapFormSlice = defineSlice<SwapFormState>({
  key: 'swapForm',
  initial,
  on: on => {
    on(actions.clearSwapFormStatus, () => initial);
    on(actions.setSwapFormStatus, withStatus);
    on(actions.setSwapFormLoaded, (state, loaded) => ({ ...state, loaded }));
    on(actions.setSwapFormCountry, (state, country) => ({ ...state, country }));
    // Touched marks and the limit price stay, so a price of the user's own is still there after a
    // turn to "market" and back.
    on(actions.setSwapFormOrderType, (state, orderType) => ({ ...state, orderType }));
    // The destination may be undefined, which means that the present one stays.
    on(actions.setSwapFormSourceCoin, (state, { selectedCoin: sourceCoin, destinationCoin }) =>
      withStatus(state, { sourceCoin, destinationCoin }),
    );
    on(actions.setSwapFormDestinationCoin, (state, destinationCoin) => withStatus(state, { destinationCoin }));
    // Typing in one field keeps the old quotedFor; selectSwapQuoteStatus then sees that it no
    // longer fits and answers "waiting".
    on(actions.setSwapFormInputValues, (state, values) => ({
      ...state,
      inputValues: withValues(state.inputValues, values),
      // Both are emptied once a swap is placed: the same amount typed again is quoted anew.
      quotedFor: values.sourceAmount === '' && values.destinationAmount === '' ? undefined : state.quotedFor,
    }));
    on(actions.setSwapFormInputTouched, (state, touched) => ({
      ...state,
      inputTouched: { ...state.inputTouched, ...touched },
    }));
    on(actions.setSwapFormLastAmountInputName, (state, lastAmountInputName) => ({ ...state, lastAmountInputName }));
    // Merged, not replaced: judging the slippage must leave the message of an amount alone.
    on(actions.setSwapFormInputErrors, (state, errors) => ({ ...state, inputErrors: withErrors(state, errors) }));
    on(actions.setSwapFormCalculatedData, withQuote);
    on(actions.setSlippageTolerance, (state, slippageTolerance) => ({ ...state, slippageTolerance }));
    on(actions.setSwapFormShowChart, (state, showChart) => ({ ...state, showChart }));
    on(actions.setMirvaloOptions, (state, mirvaloOptions) => ({ ...state, mirvaloOptions }));
    // A new empty list takes away the options that are there; those still on their way are stopped
    // by the watcher.
    on(actions.clearMirvalo, state => ({ ...state, mirvaloOptions: [] }));
  },
  resetAtLogout: true,
});
