/*
 * Answers each fetchFriendsAndEarning with one GET request and puts either the success or the
 * error action, from which the slice takes the result.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { fetchFriendsAndEarning, fetchFriendsAndEarningError, fetchFriendsAndEarningSuccess } from './actions';
import type { FriendsPage } from './records';

export function* watchFriendsAndEarningList() {
  // A newer request cancels the one still running, so a late answer for tier 1 cannot land in the
  // list after tier 2 was asked for.
  yield* takeLatest(fetchFriendsAndEarning, endsRefresh(loadFriends));
}

function* loadFriends({ payload }: ActionOf<typeof fetchFriendsAndEarning>) {
  const { tier, page = 1, perPage = 10 } = payload;
  try {
    const query = { tier, page, per_page: perPage };
    const answer = yield* call(get<FriendsPage>, '/api/v1/referrals/friends_and_earning', query);
    yield* put(fetchFriendsAndEarningSuccess(answer));
  } catch (thrown) {
    // The failure ends here as an action. Thrown further, it would abort the watcher too, and
    // later requests would go unanswered.
    const { message } = failureOf(thrown);
    yield* put(fetchFriendsAndEarningError({ error: message }));
  }
}
