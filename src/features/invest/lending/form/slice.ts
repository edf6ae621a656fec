/*
 * Holds whether a request is being sent and the last one that the server took. The routine's
 * actions move it from sending to taken or refused, and later updates replace the taken one.
 */
import { defineSlice } from '@/core/store';
import type { LendingTransaction } from '../records';
import {
  createLendingRequest,
  createLendingRequestError,
  createLendingRequestSuccess,
  lendingRequestUpdated,
  resetLendingForm,
} from './actions';

interface LendingFormState {
  /** A request is on its way to the server. */
  isSubmitted: boolean;
  /** The last one that the server has taken. */
  lastRequestData: LendingTransaction | null;
}

export const lendingForm = defineSlice({
  key: 'lendingForm',
  initial: { isSubmitted: false, lastRequestData: null } as LendingFormState,
  on: on => {
    on(createLendingRequest, () => ({ isSubmitted: true, lastRequestData: null }));
    on(createLendingRequestSuccess, (_, lastRequestData) => ({ isSubmitted: false, lastRequestData }));
    on(createLendingRequestError, state => ({ ...state, isSubmitted: false }));
    // Several requests can be followed at once: an update with another ref than the last one's
    // changes nothing.
    on(lendingRequestUpdated, (state, request) =>
      state.lastRequestData?.ref === request.ref ? { ...state, lastRequestData: request } : state,
    );
    on(resetLendingForm, state => ({ ...state, lastRequestData: null }));
  },
  resetAtLogout: true,
});
