/*
 * Answers each request for a list of posts with one call to the server, and ends it with either a
 * success or an error action. Both name the group, so that the outcome can be matched to the list
 * that asked.
 */
import { call, put, select, takeEvery } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { selectServerEnv } from '@/core/env';
import { failureOf, get } from '@/core/http';
import type { RootState } from '@/core/store';
import { loadPosts, loadPostsError, loadPostsSuccess } from './actions';
import type { PostsPage } from './records';
import { DEFAULT_GROUP } from './slice';

export function* watchPostsList() {
  // `takeEvery` lets several groups load side by side; `takeLatest` would cancel one group's
  // request when the next begins.
  yield* takeEvery(loadPosts, endsRefresh(load));
}

function* load({ payload }: ReturnType<typeof loadPosts>) {
  // An empty payload asks for page 1 of the default group; `perPage` has no default and stays
  // undefined.
  const { group = DEFAULT_GROUP, page = 1, perPage, isTabAll = false, isMobileHomePageSection = false } = payload;
  try {
    const country_code = yield* select((state: RootState) => selectServerEnv(state, 'current_country'));
    const query = { country_code, group, page, perPage, isTabAll, isMobileHomePageSection };
    // `group` comes after the spread, so the group that was asked for wins over one in the answer.
    yield* put(loadPostsSuccess({ ...(yield* call(get<PostsPage>, '/api/v1/posts', query)), group }));
  } catch (error) {
    yield* put(loadPostsError({ error: failureOf(error), group }));
  }
}
