/*
 * Turns each `loadPosts` into a request to the server and ends it with either `loadPostsSuccess`
 * or `loadPostsError`. Both outcomes carry the group, by which the slice finds the list to change.
 */
import { call, put, select, takeEvery } from 'typed-redux-saga';
import { selectServerEnv } from '@/core/env';
import { failureOf, get } from '@/core/http';
import type { RootState } from '@/core/store';
import { loadPosts, loadPostsError, loadPostsSuccess } from './actions';
import type { PostsAnswer } from './records';
import { DEFAULT_GROUP } from './slice';

export function* watchPostsList() {
  // `takeEvery` cancels nothing: requests can overlap, and their answers are stored in the order
  // they arrive.
  yield* takeEvery(loadPosts, load);
}

function* load({ payload }: ReturnType<typeof loadPosts>) {
  const { group = DEFAULT_GROUP, page = 1, perPage, isMobileHomePageSection = false } = payload;
  try {
    const country_code = yield* select((state: RootState) => selectServerEnv(state, 'current_country'));
    const query = { country_code, group, page, perPage, isTabAll: false, isMobileHomePageSection };
    // `group` comes after the spread, so the group that was asked for wins over a field of that
    // name in the answer.
    yield* put(loadPostsSuccess({ ...(yield* call(get<PostsAnswer>, '/api/v1/posts', query)), group }));
  } catch (error) {
    yield* put(loadPostsError({ error: failureOf(error), group }));
  }
}
