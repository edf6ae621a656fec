/*
 * Answers each request for posters with one call to the server, and ends it in either the success
 * or the error action, so that loading comes to an end.
 */
import { call, put, select, takeEvery } from 'typed-redux-saga';
import { selectServerEnv } from '@/core/env';
import { failureOf, get } from '@/core/http';
import type { RootState } from '@/core/store';
import { fetchPostPoster, fetchPostPosterError, fetchPostPosterSuccess } from './actions';
import type { PostPosterRecord } from './records';

export function* watchPostPoster() {
  yield* takeEvery(fetchPostPoster, load);
}

function* load() {
  try {
    // Read anew at each load, so a changed language or country counts from the next request on.
    const language = yield* select((state: RootState) => selectServerEnv(state, 'locale'));
    const country_code = yield* select((state: RootState) => selectServerEnv(state, 'current_country'));
    const data = yield* call(get<PostPosterRecord>, '/api/v1/post_posters', { language, country_code });
    yield* put(fetchPostPosterSuccess({ data }));
  } catch (error) {
    yield* put(fetchPostPosterError({ error: failureOf(error) }));
  }
}
