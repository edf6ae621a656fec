import type { ApiError } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import { action } from '@/core/store/action';
import type { SavedAddress, SavedAddressRequest } from './records';

const type = (name: string) => `vantorix/account/saved_addresses/profile/${name}`;

// Saving one
export const submitSavedAddress = action<SavedAddressRequest>(type('SAVE_SAVED_ADDRESS'));
export const submitSavedAddressSuccess = action(type('SAVE_SAVED_ADDRESS_SUCCESS'));
export const submitSavedAddressError = action<{ error: string }>(type('SAVE_SAVED_ADDRESS_ERROR'));
/** The payload is the refused code. */
export const submitSavedAddressFailedWithWrongAuthy = action<string>(
  type('SUBMIT_SAVED_ADDRESS_FAILED_WITH_WRONG_AUTHY'),
);
/** The user has saved this address before. */
export const saveSaveAdddressInUse = action<{ error: string; coin_address: string }>(type('SAVE_SAVED_ADDRESS_IN_USE'));
/** Whoever waited for the address to be saved has seen it. */
export const resetSuccessStatus = action(type('RESET_SUCCESS_STATUS'));

// All that are saved
export interface SavedAddressesPage {
  saved_addresses: SavedAddress[];
  meta?: PagingMeta;
}
export const fetchSavedAddresses = action<{ page?: number; perPage: number }>(type('FETCH_SAVED_ADDRESSES'));
export const fetchSavedAddressesSuccess = action<SavedAddressesPage>(type('FETCH_SAVED_ADDRESSES_SUCCESS'));
export const fetchSavedAddressesError = action<ApiError>(type('FETCH_SAVED_ADDRESSES_ERROR'));
/** The newest ones: after every change the list begins anew. */
export const fetchNewestSavedAddresses = () => fetchSavedAddresses({ page: 1, perPage: 10 });

export const setVisibleCreateSavedAddressForm = action<boolean>(type('CREATE_SAVED_ADDRESS'));

export const deleteSavedAddress = action<{ id: number; addressName: string; authyCode: string }>(
  type('DELETE_SAVED_ADDRESS'),
);
export const deleteSavedAddressSuccess = action(type('DELETE_SAVED_ADDRESS_SUCCESS'));
export const deleteSavedAddressError = action<ApiError>(type('DELETE_SAVED_ADDRESS_ERROR'));
/** The payload is the refused code. */
export const deleteSavedAddressFailedWithWrongAuthy = action<string>(
  type('DELETE_SAVED_ADDRESS_FAILED_WITH_WRONG_AUTHY'),
);
