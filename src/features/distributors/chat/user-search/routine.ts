/*
 * Answers each search with a request to the servers and puts the names found, or the failure, into
 * the store. An error ends within the search that had it, so the watcher goes on to the next one.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import type { FoundDistributor } from '../records';
import { searchMlmUsers, searchMlmUsersError, searchMlmUsersSuccess } from './actions';

const PATH = '/api/v1/mlm/my_profile/direct_distributors/search';

/** Looks for somebody to write to, among those whom the user has brought. */
export function* watchMlmUsers() {
  yield* takeEvery(searchMlmUsers, search);
}

function* search({ payload: { searchString } }: ActionOf<typeof searchMlmUsers>) {
  try {
    // The type in angle brackets only tells the compiler what the answer holds, and changes
    // nothing in the call.
    const found = yield* call(get<FoundDistributor[]>, PATH, { search_string: searchString });
    yield* put(searchMlmUsersSuccess({ mlmUsernames: found.map(({ username }) => username) }));
  } catch (error) {
    // The same failure goes to the notice for the user and to the store, where it keeps the search
    // from claiming that nobody was found.
    const failure = failureOf(error);
    noticeError(failure.message);
    yield* put(searchMlmUsersError({ error: failure }));
  }
}
