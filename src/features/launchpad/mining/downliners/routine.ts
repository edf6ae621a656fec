/*
 * Carries out the requests behind the friends page. A fetch ends in one success or error action,
 * which the slice turns into state. A reminder changes the user's record and shows a notice
 * instead, without touching the list.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { failureOf, get, post } from '@/core/http';
import { updateUser } from '@/core/session';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import type { DownlinersPage } from '../records';
import { fetchDownliners, fetchDownlinersError, fetchDownlinersSuccess, requestRemindDownlinersKyc } from './actions';

export function* watchDownlinersList() {
  yield* takeLatest(fetchDownliners, loadDownliners); // the list is that of the tier chosen last
  // Further presses are dropped while a reminder is still on its way.
  yield* takeLeading(requestRemindDownlinersKyc, remind);
}

/**
 * Asking for tier 2 alone sends tier=2, page=1 and per_page=10.
 */
function* loadDownliners({ payload: { tier, page = 1, perPage = 10 } }: ActionOf<typeof fetchDownliners>) {
  try {
    const query = { tier, page, per_page: perPage };
    yield* put(fetchDownlinersSuccess(yield* call(get<DownlinersPage>, '/api/v1/mining_kovras/downliners', query)));
  } catch (thrown) {
    // Whatever was thrown becomes a plain message, so the slice stores text and not an error
    // object.
    const { message } = failureOf(thrown);
    yield* put(fetchDownlinersError({ error: message }));
  }
}

function* remind() {
  try {
    yield* call(post, '/api/v1/mining_kovras/remind_downliners_kyc');
    // Whoever comes back to the page finds the button as the servers would have it.
    yield* updateUser({ can_remind_friend_kyc: false });
    noticeSuccess(translate('remind_downliners_kyc_success'));
  } catch (error) {
    // The user's flag is changed after a successful post, so after a failure a later visit can
    // offer the button again.
    noticeError(failureOf(error).message);
  }
}
