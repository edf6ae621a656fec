/*
 * Remembers whether a request is being sent, which drives the loading state of the send button.
 */
import { defineSlice } from '@/core/store';
import {
  submitCrossCountryTradeRequest,
  submitCrossCountryTradeRequestError,
  submitCrossCountryTradeRequestSuccess,
} from '../actions';

export const createCrossCountryTradeRequest = defineSlice({
  key: 'createCrossCountryTradeRequest',
  initial: {
    /** A request is on its way. */
    submitting: false,
  },
  on: on => {
    on(submitCrossCountryTradeRequest, () => ({ submitting: true }));
    // Failure must clear the flag too, or the button would go on loading and block another try.
    on([submitCrossCountryTradeRequestSuccess, submitCrossCountryTradeRequestError], () => ({ submitting: false }));
  },
  resetAtLogout: true,
});
