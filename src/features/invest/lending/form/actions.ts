import { action } from '@/core/store/action';
import type { LendingRequest, LendingTransaction } from '../records';

const type = (name: string) => `vantorix/lending/form/${name}`;

/** Sends what somebody wants of the pool, once. */
export const createLendingRequest = action<LendingRequest>(type('CREATE_LENDING_REQUEST'));
export const createLendingRequestSuccess = action<LendingTransaction>(type('CREATE_LENDING_REQUEST_SUCCESS'));
export const createLendingRequestError = action(type('CREATE_LENDING_REQUEST_ERROR'));
/** How the request stands by now. */
export const lendingRequestUpdated = action<LendingTransaction>(type('LENDING_REQUEST_UPDATED'));
/** The form is closed, or begun anew. */
export const resetLendingForm = action(type('RESET_LENDING_FORM'));
