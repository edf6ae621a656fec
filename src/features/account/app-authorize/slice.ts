/*
 * Keeps the return address and the busy flag of one access request. Once the server has accepted
 * it, only the flag is cleared; confirmation, failure or logout resets both.
 */
import { defineSlice } from '@/core/store';
import { authorizeApp, authorizeAppError, authorizeAppPending, authorizeAppSuccess } from './actions';

const initial = {
  /** Of the app whose request is under way. */
  redirectUri: null as string | null,
  sending: false,
};

export const appAuthorize = defineSlice({
  key: 'appAuthorize',
  initial,
  on: on => {
    // A request without a usable address stores `null`, not `undefined`.
    on(authorizeApp, (_, { redirectUri = null }) => ({ redirectUri, sending: true }));
    on(authorizeAppPending, state => ({ ...state, sending: false }));
    on([authorizeAppSuccess, authorizeAppError], () => initial);
  },
  resetAtLogout: true,
});
