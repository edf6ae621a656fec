import { defineSlice } from '@/core/store';
import { type AllowedVersions, fetchAllowVersionAppError, setAllowVersionApp } from './actions';

/** Belongs to the app and not to whoever is signed in: it outlives a logout. */
export const authVersionApp = defineSlice({
  key: 'authVersionApp',
  initial: { isChecking: true, allowAppVersion: {} as AllowedVersions },
  on: on => {
    on(setAllowVersionApp, (_, allowAppVersion) => ({ isChecking: false, allowAppVersion }));
    // The servers refuse what is too old anyway: nobody waits here for a line that is down.
    on(fetchAllowVersionAppError, state => ({ ...state, isChecking: false }));
  },
});
