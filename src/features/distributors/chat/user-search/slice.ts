/*
 * Holds the outcome of one search at a time. Each handler replaces the whole state instead of
 * adding to it.
 */
import type { ApiError } from '@/core/http';
import { defineSlice } from '@/core/store';
import { searchMlmUsers, searchMlmUsersError, searchMlmUsersSuccess } from './actions';

interface State {
  fetchLoading?: boolean;
  fetchError?: ApiError | null;
  mlmUsernames?: string[];
}

/** Whom the last search found. */
export const mlmUsers = defineSlice({
  key: 'mlmUsers',
  initial: {} as State,
  on: on => {
    // The former names go as soon as a new search begins, so they do not stand below a text to
    // which they do not belong.
    on(searchMlmUsers, () => ({ fetchLoading: true, fetchError: null, mlmUsernames: [] }));
    on(searchMlmUsersSuccess, (_, { mlmUsernames }) => ({ fetchLoading: false, fetchError: null, mlmUsernames }));
    on(searchMlmUsersError, (_, { error }) => ({ fetchLoading: false, fetchError: error, mlmUsernames: [] }));
  },
  resetAtLogout: true,
});
