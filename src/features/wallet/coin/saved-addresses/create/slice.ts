import { defineSlice, type RootState } from '@/core/store';
import {
  resetSuccessStatus,
  saveSaveAdddressInUse,
  submitSavedAddress,
  submitSavedAddressError,
  submitSavedAddressFailedWithWrongAuthy,
  submitSavedAddressSuccess,
} from '../actions';

const initial = {
  /** The last address was saved, and nobody has taken note of it yet. */
  success: false,
  loading: false,
  /** Why the last one was not saved: words, or the code that was refused. */
  error: null as string | null,
  /** The last one, if the user had saved it before. */
  address_was_saved: null as { error: string; coin_address: string } | null,
  wrongAuthyCode: null as string | null,
};

/** An address on its way into the list. */
export const savedAddress = defineSlice({
  key: 'savedAddress',
  initial,
  on: on => {
    on(submitSavedAddress, () => ({ ...initial, loading: true }));
    on(submitSavedAddressSuccess, () => ({ ...initial, success: true }));
    on(submitSavedAddressError, (_, { error }) => ({ ...initial, error }));
    on(submitSavedAddressFailedWithWrongAuthy, (_, code) => ({ ...initial, error: code, wrongAuthyCode: code }));
    on(saveSaveAdddressInUse, (_, address) => ({ ...initial, error: address.error, address_was_saved: address }));
    on(resetSuccessStatus, state => ({ ...state, success: false }));
  },
  resetAtLogout: true,
});

/** What the exchange said of this address, if the user had saved it before. */
export function selectSavedBefore(state: RootState, address: string) {
  const last = savedAddress.select(state).address_was_saved;
  return last?.coin_address === address ? last.error : undefined;
}
