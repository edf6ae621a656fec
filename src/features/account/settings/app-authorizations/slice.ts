/*
 * Holds the authorized apps with one pair of flags that loading and removing share. A start sets
 * loading and clears error; an end clears loading and says in error how it went.
 */
import { defineSlice } from '@/core/store';
import {
  fetchAuthorizationApps,
  fetchAuthorizationAppsError,
  fetchAuthorizationAppsSuccess,
  unAuthorizeApp,
  unAuthorizeAppError,
  unAuthorizeAppSuccess,
} from './actions';
import type { AuthorizedApp } from './records';

export const settingsAppAuthorizations = defineSlice({
  key: 'settingsAppAuthorizations',
  initial: {
    apps: [] as AuthorizedApp[],
    /** The list is on its way, or an app is being removed. */
    loading: false,
    /** The last of these two failed. */
    error: false,
  },
  on: on => {
    on(fetchAuthorizationApps, state => ({ ...state, loading: true, error: false }));
    on(unAuthorizeApp, state => ({ ...state, loading: true, error: false }));
    on(fetchAuthorizationAppsSuccess, (_, { apps }) => ({ apps, loading: false, error: false }));
    // The old list goes, so an empty list means that there are no apps just when error is false.
    on(fetchAuthorizationAppsError, () => ({ apps: [], loading: false, error: true }));
    // The removed app is still in apps here; it goes with the fetch that follows.
    on(unAuthorizeAppSuccess, state => ({ ...state, loading: false, error: false }));
    on(unAuthorizeAppError, state => ({ ...state, loading: false, error: true }));
  },
  resetAtLogout: true,
});
