/*
 * Keeps two small states of a registration: whether a request is being sent, and the last request
 * known, with the error of loading it. The routine's actions drive both, and logout puts both back
 * to their initial values.
 */
import { defineSlice } from '@/core/store';
import {
  doneSubmitting,
  loadMerchantRegistrationRequest,
  loadMerchantRegistrationRequestError,
  loadMerchantRegistrationRequestSuccess,
  startSubmitting,
} from './actions';
import type { MerchantRegistrationRequest } from './records';

export const merchantRegistrationRequestCreate = defineSlice({
  key: 'merchantRegistrationRequestCreate',
  initial: { submitting: false },
  on: on => {
    on(startSubmitting, () => ({ submitting: true }));
    on(doneSubmitting, () => ({ submitting: false }));
  },
  resetAtLogout: true,
});

export const merchantRegistrationRequestResult = defineSlice({
  key: 'merchantRegistrationRequestResult',
  initial: { merchantRegistrationRequest: null as MerchantRegistrationRequest | null, error: null as string | null },
  on: on => {
    // Clears only the error: the request already held stays in the store while it is loaded again,
    // and also when that fails.
    on(loadMerchantRegistrationRequest, state => ({ ...state, error: null }));
    on(loadMerchantRegistrationRequestSuccess, (_, { data }) => ({ merchantRegistrationRequest: data, error: null }));
    on(loadMerchantRegistrationRequestError, (state, { message }) => ({ ...state, error: message }));
  },
  resetAtLogout: true,
});
