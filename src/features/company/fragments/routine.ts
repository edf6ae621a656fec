/*
 * Turns each request for a text into a call to the server and reports the outcome as an action. A
 * newer request cancels the handling of the one before it, so only the latest can reach the store.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { fetchFragment, fetchFragmentError, fetchFragmentSuccess } from './actions';
import type { FragmentRecord } from './records';

export function* watchMultilingualFragment() {
  // The answer to the page before this one comes too late.
  yield* takeLatest(fetchFragment, handleFetchFragment);
}

function* handleFetchFragment({ payload }: ActionOf<typeof fetchFragment>) {
  const { identifier, language, countryCode: country_code } = payload;
  try {
    const path = `/api/v1/multilingual_fragments/${segment(identifier)}`;
    yield* put(fetchFragmentSuccess(yield* call(get<FragmentRecord>, path, { language, country_code })));
  } catch (error) {
    // Catching here turns a failure into state, and the watcher goes on listening.
    yield* put(fetchFragmentError({ error: failureOf(error).message }));
  }
}
