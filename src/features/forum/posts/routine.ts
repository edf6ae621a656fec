/*
 * Answers each loadPosts action with a request for one page and puts a success or an error, which
 * the slice files under the group. Loads of several groups or pages may run side by side; one that
 * begins a group anew makes the open requests of that group give up. When a page of discussions
 * arrives for a logged-in user, their likes are asked for too.
 */
import { put, select, takeEvery } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { selectServerEnv } from '@/core/env';
import { failureOf } from '@/core/http';
import { selectIsLoggedIn } from '@/core/session';
import type { ActionOf, RootState } from '@/core/store';
import { loadPostInteractions } from '../likes/actions';
import { loadPosts, loadPostsError, loadPostsSuccess } from './actions';
import { requestPage } from './requestPage';
import { DEFAULT_GROUP } from './slice';

export function* watchPostsList() {
  yield* takeEvery(loadPosts, endsRefresh(load));
}

function* load({ payload }: ActionOf<typeof loadPosts>) {
  const { group = DEFAULT_GROUP, page = 1, perPage, isTabAll = false, isMobileHomePageSection = false } = payload;
  try {
    const country_code = yield* select((state: RootState) => selectServerEnv(state, 'current_country'));
    const query = { country_code, group, page, perPage, isTabAll, isMobileHomePageSection };
    const answer = yield* requestPage('/api/v1/posts', query, action => {
      // Other actions count as an empty payload and so cannot match. If page 3 of news is awaited
      // and loadPosts({ initial: true }) comes, its missing group is read as news, and the wait
      // for page 3 ends.
      const next = action.type === loadPosts.type ? (action.payload as typeof payload) : {};
      return Boolean(next.initial) && (next.group ?? DEFAULT_GROUP) === group;
    });
    // The list began anew meanwhile. Nothing is put, as the newer load reports its own result.
    if (!answer) return;
    yield* put(loadPostsSuccess({ ...answer, group }));
    // Discussions are where readers come back to what they like.
    if (isTabAll || group !== 'discussion' || !(yield* select(selectIsLoggedIn))) return;
    // Keyed by post id, for example { 5: { likes_count: 3 } }.
    const posts = Object.fromEntries(answer.posts.map(({ id, likes_count }) => [id, { likes_count }]));
    yield* put(loadPostInteractions({ posts }));
  } catch (error) {
    yield* put(loadPostsError({ error: failureOf(error), group }));
  }
}
