/*
 * Tracks whether an article is being sent and why the last attempt failed. A new submit clears the
 * old error, and logout resets the state.
 */
import type { ApiError } from '@/core/http';
import { defineSlice } from '@/core/store';
import { submitPost, submitPostError, submitPostSuccess } from './actions';

export const submitPostSlice = defineSlice({
  key: 'submitPost',
  initial: {} as { loading?: boolean; error?: ApiError | null },
  on: on => {
    on(submitPost, () => ({ loading: true, error: null }));
    on(submitPostSuccess, () => ({ loading: false, error: null }));
    on(submitPostError, (_, { error }) => ({ loading: false, error }));
  },
  resetAtLogout: true,
});
