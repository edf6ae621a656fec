/*
 * Fetches the top posts of one group per load action and puts the posts or the error message back
 * under that group's name.
 */
import { call, put, select, takeEvery } from 'typed-redux-saga';
import { selectServerEnv } from '@/core/env';
import { failureOf, get } from '@/core/http';
import type { ActionOf, RootState } from '@/core/store';
import type { ForumPost } from '../posts/records';
import { loadTopPosts, loadTopPostsError, loadTopPostsSuccess } from './actions';

export function* watchTopPosts() {
  // Loads of different groups may run side by side; a later one doesn't cancel an earlier one.
  yield* takeEvery(loadTopPosts, load);
}

/**
 * The default 'all' must match the one in the slice, or the result would land beside the entry
 * marked as loading.
 */
function* load({ payload: { group = 'all', countryCode } }: ActionOf<typeof loadTopPosts>) {
  try {
    const country_code =
      countryCode ?? (yield* select((state: RootState) => selectServerEnv(state, 'current_country')));
    const posts = yield* call(get<ForumPost[]>, '/api/v1/posts/top_posts', { country_code, group });
    yield* put(loadTopPostsSuccess({ posts, group }));
  } catch (error) {
    yield* put(loadTopPostsError({ error: failureOf(error).message, group }));
  }
}
