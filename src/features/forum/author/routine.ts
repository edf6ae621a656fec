/*
 * Loads one page of an author's posts for the country the state names, and puts it, or the
 * failure, under that author's name. The slice finds the list by this name, so both outcomes carry
 * it.
 */
import { put, select, takeEvery } from 'typed-redux-saga';
import { selectServerEnv } from '@/core/env';
import { failureOf } from '@/core/http';
import type { ActionOf, RootState } from '@/core/store';
import { requestPage } from '../posts';
import { loadPostsByAuthor, loadPostsByAuthorError, loadPostsByAuthorSuccess } from './actions';
import { OPERATOR } from './slice';

export function* watchPostsListByAuthor() {
  // Lists of several authors are held side by side, so a request for one must not cancel that for
  // another, as takeLatest would.
  yield* takeEvery(loadPostsByAuthor, load);
}

function* load({ payload }: ActionOf<typeof loadPostsByAuthor>) {
  const { author = OPERATOR, page = 1 } = payload;
  try {
    const country_code = yield* select((state: RootState) => selectServerEnv(state, 'current_country'));
    const query = { page, country_code, author_name: author };
    const answer = yield* requestPage('/api/v1/posts/by_author', query, action => {
      const next = action.type === loadPostsByAuthor.type ? (action.payload as typeof payload) : {};
      // True only when the same author's list is begun anew. With page 2 of 'linh' on its way, an
      // initial load of 'linh' gives true; one of 'minh', or page 3 of 'linh', gives false.
      return Boolean(next.initial) && (next.author ?? OPERATOR) === author;
    });
    // Without an answer neither success nor error is put, and the list stays as it is.
    if (answer) yield* put(loadPostsByAuthorSuccess({ ...answer, author }));
  } catch (error) {
    yield* put(loadPostsByAuthorError({ error: failureOf(error), author }));
  }
}
