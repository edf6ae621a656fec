import { defineSlice } from '@/core/store';
import type { WholePost } from '../posts/records';
import { loadPost, loadPostError, loadPostSuccess } from './actions';

/** The one post that is read. */
export const postDetailsSlice = defineSlice({
  key: 'postDetails',
  initial: { loading: false, hasError: false, notFound: false, post: null as WholePost | null },
  on: on => {
    // While it is loaded anew it can be read on, and what is being written below it stays.
    on(loadPost, (state, { id, refreshingScreen }) =>
      refreshingScreen && String(state.post?.id) === String(id)
        ? state
        : { ...state, loading: true, hasError: false, post: null },
    );
    on(loadPostSuccess, (_, post) => ({ post, loading: false, hasError: false, notFound: false }));
    on(loadPostError, (state, { error }) => ({
      ...state,
      loading: false,
      hasError: true,
      notFound: error.status === 404,
    }));
  },
});
