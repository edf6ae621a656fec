/*
 * Holds the state of the wizard that turns the authenticator on, of the form that turns it off,
 * and of a submission under way. Asking for the info sets gettingInfo, its arrival opens the
 * wizard, and an error or a cancel goes back to the closed state.
 */
import { defineSlice } from '@/core/store';
import {
  cancelAuthenticatorAuth,
  enableAuthenticatorAuthSuccess,
  getAuthenticatorInfo,
  getAuthenticatorInfoError,
  getAuthenticatorInfoSuccess,
  setVisibleDisableForm,
  startEnableAuthenticatorAuth,
  submitActionFinally,
  submitDisableAuthenticatorAuth,
} from './actions';
import type { AuthenticatorInfo } from './records';

interface AuthenticatorAuthState {
  /** The wizard is open. */
  enabling: boolean;
  gettingInfo: boolean;
  /** Only while the wizard is open. */
  authenticatorInfo: AuthenticatorInfo | null;
  /** The form that turns it off is open. */
  disabling: boolean;
  submitting: boolean;
}

/**
 * Spread over the state, it drops the secret along with the wizard, while disabling and submitting
 * keep their values.
 */
const closed = { enabling: false, gettingInfo: false, authenticatorInfo: null };
const initial: AuthenticatorAuthState = { ...closed, disabling: false, submitting: false };

export const authenticatorAuth = defineSlice({
  key: 'authenticatorAuth',
  initial,
  on: on => {
    on(getAuthenticatorInfo, state => ({ ...state, ...closed, gettingInfo: true }));
    on(getAuthenticatorInfoError, state => ({ ...state, ...closed }));
    on(cancelAuthenticatorAuth, state => ({ ...state, ...closed }));
    // A key that comes after its page was left is not kept.
    on(getAuthenticatorInfoSuccess, (state, authenticatorInfo) =>
      state.gettingInfo ? { ...state, enabling: true, gettingInfo: false, authenticatorInfo } : state,
    );
    on([startEnableAuthenticatorAuth, submitDisableAuthenticatorAuth], state => ({ ...state, submitting: true }));
    // The whole state starts over, so the secret leaves the store as soon as the app is set up.
    on(enableAuthenticatorAuthSuccess, () => initial);
    on(setVisibleDisableForm, (state, disabling) => ({ ...state, disabling }));
    on(submitActionFinally, state => ({ ...state, submitting: false }));
  },
  resetAtLogout: true,
});
