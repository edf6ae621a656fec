/*
 * Keeps the deposit methods for the latest amount, along with how far their loading has come. A
 * request clears the lists, an answer fills them and a failure clears them again, while a linked
 * account is appended without another request. The flag loaded is set by an answer alone, which
 * separates an empty answer from none.
 */
import { defineSlice, type RootState } from '@/core/store';
import {
  addStitchLinkedAccount,
  fetchAvailableMethods,
  fetchAvailableMethodsError,
  fetchAvailableMethodsSuccess,
} from './actions';
import type { AvailableMethods } from './records';

interface FiatDepositSelectMethod {
  loading: boolean;
  error: boolean;
  loaded: boolean;
  availableMethods: AvailableMethods;
}

const none: AvailableMethods = { depositOptions: [], stitchLinkedAccounts: [], stitchSupportedBanks: [] };
const initial: FiatDepositSelectMethod = { loading: false, error: false, loaded: false, availableMethods: none };

export const fiatDepositSelectMethodSlice = defineSlice({
  key: 'fiatDepositSelectMethod',
  initial,
  on: on => {
    // Nobody is shown the ways of an earlier amount.
    on(fetchAvailableMethods, () => ({ ...initial, loading: true }));
    on(fetchAvailableMethodsSuccess, (_, answer) => ({
      loading: false,
      error: false,
      loaded: true,
      availableMethods: {
        depositOptions: answer.deposit_options ?? [],
        stitchLinkedAccounts: answer.stitch_linked_accounts ?? [],
        stitchSupportedBanks: answer.stitch_supported_banks ?? [],
      },
    }));
    on(fetchAvailableMethodsError, () => ({ ...initial, error: true }));
    // concat takes a single account as well as a list of them. The existing objects are kept,
    // which the mark on a chosen account relies on.
    on(addStitchLinkedAccount, ({ availableMethods, ...state }, added) => ({
      ...state,
      availableMethods: {
        ...availableMethods,
        stitchLinkedAccounts: availableMethods.stitchLinkedAccounts.concat(added),
      },
    }));
  },
  resetAtLogout: true,
});

/** Nobody takes the amount now. False while that isn't known. */
export const selectHasNoMethod = (state: RootState) => {
  const { loaded, availableMethods } = fiatDepositSelectMethodSlice.select(state);
  // Linked accounts don't count here: with one of them but no deposit option this is still true.
  return loaded && availableMethods.depositOptions.length === 0;
};
