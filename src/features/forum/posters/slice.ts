/*
 * Holds the posters last loaded and how their loading stands.
 */
import { defineSlice } from '@/core/store';
import { fetchPostPoster, fetchPostPosterError, fetchPostPosterSuccess } from './actions';
import type { PostPosterRecord } from './records';

interface PostPosterState {
  loading: boolean;
  loaded: boolean;
  error: string | null;
  data: PostPosterRecord | null;
}

/**
 * Loading from the start, so the time before the first request does not pass for an empty answer.
 */
export const postPosterSlice = defineSlice({
  key: 'postPoster',
  initial: { loading: true, loaded: false, error: null, data: null } as PostPosterState,
  on: on => {
    // Old data stays until the answer; a failure clears it.
    on(fetchPostPoster, state => ({ ...state, loading: true, loaded: false, error: null }));
    on(fetchPostPosterSuccess, (_, { data }) => ({ loading: false, loaded: true, error: null, data }));
    on(fetchPostPosterError, (_, { error }) => ({ loading: false, loaded: false, error: error.message, data: null }));
  },
});
