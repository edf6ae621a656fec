/*
 * Answers each request for pinned posts with one call to the server, then reports either the posts
 * or the failure as an action for the slice.
 */
import { call, put, select, takeEvery } from 'typed-redux-saga';
import { selectServerEnv } from '@/core/env';
import { failureOf, get } from '@/core/http';
import type { RootState } from '@/core/store';
import type { ForumPost } from '../posts/records';
import { loadPinnedPosts, loadPinnedPostsError, loadPinnedPostsSuccess } from './actions';

/**
 * Requests that overlap all run to their end, so the answer that arrives last is the one that
 * stays.
 */
export function* watchPinnedPosts() {
  yield* takeEvery(loadPinnedPosts, load);
}

function* load() {
  try {
    // The country is read anew for each request, so a change takes effect with the next load.
    const country_code = yield* select((state: RootState) => selectServerEnv(state, 'current_country'));
    const { posts } = yield* call(get<{ posts: ForumPost[] }>, '/api/v1/posts/pinned', { country_code });
    yield* put(loadPinnedPostsSuccess({ posts }));
  } catch (error) {
    yield* put(loadPinnedPostsError({ error: failureOf(error) }));
  }
}
