/*
 * Holds how the removal of a phone number stands. Each action writes its outcome over a cleared
 * set of flags, so confirming, confirmed and confirmError never hold at once.
 */
import { defineSlice } from '@/core/store';
import {
  confirmRemovePhoneNumber,
  confirmRemovePhoneNumberError,
  confirmRemovePhoneNumberFailedWithWrongAuthy,
  confirmRemovePhoneNumberSuccess,
} from './actions';

export const phoneRemove = defineSlice({
  key: 'phoneRemove',
  initial: {
    confirming: false,
    confirmed: false,
    confirmError: null as string | null,
    /** The last code that the servers called wrong. */
    wrongAuthyCode: null as string | null,
  },
  on: on => {
    // Spread before each outcome to wipe the one before. wrongAuthyCode is left out on purpose of
    // that reset, so it outlives later attempts and other errors.
    const settled = { confirming: false, confirmed: false, confirmError: null };
    on(confirmRemovePhoneNumber, state => ({ ...state, ...settled, confirming: true }));
    on(confirmRemovePhoneNumberSuccess, state => ({ ...state, ...settled, confirmed: true }));
    on(confirmRemovePhoneNumberFailedWithWrongAuthy, (state, wrongAuthyCode) => ({
      ...state,
      ...settled,
      wrongAuthyCode,
    }));
    on(confirmRemovePhoneNumberError, (state, { message }) => ({ ...state, ...settled, confirmError: message }));
  },
  resetAtLogout: true,
});
