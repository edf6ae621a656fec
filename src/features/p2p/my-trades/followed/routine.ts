/*
 * Carries the requests for followed trades to the server. Loading reports back through the store,
 * as a success or an error action, while following and unfollowing show a notice and call onEnd
 * instead. Neither of those two changes the slice, so a caller that shows the list has to load it
 * again.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { deleteRequest, failureOf, get, post, withQuery } from '@/core/http';
import { type ActionOf, takeLatestPer } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n/translate';
import {
  followTrade,
  loadFollowedTradesError,
  loadFollowedTradesSuccess,
  loadMyFollowedTradesList,
  unfollowTrade,
} from './actions';
import type { FollowedAnswer } from './records';

const PATH = '/api/v1/followed_trades';

export function* watchFollowedTrades() {
  // A newer request replaces a running one of the same type only. Trades and instant orders can
  // therefore load side by side, while a late page 2 cannot overwrite page 3.
  yield* takeLatestPer(loadMyFollowedTradesList, ({ followableType }) => followableType, load);
  yield* takeEvery(followTrade, follow);
  yield* takeEvery(unfollowTrade, unfollow);
}

function* load({ payload: { followableType, page } }: ActionOf<typeof loadMyFollowedTradesList>) {
  try {
    const answer = yield* call(get<FollowedAnswer>, PATH, { type: followableType, page, per_page: 5 });
    yield* put(loadFollowedTradesSuccess({ ...answer, followableType }));
  } catch (error) {
    yield* put(loadFollowedTradesError({ followableType, error: failureOf(error) }));
  }
}

/** By the servers' names. */
const named = ({ followableType, followableId }: ActionOf<typeof followTrade>['payload']) => ({
  followable_type: followableType,
  followable_id: followableId,
});

function* follow({ payload }: ActionOf<typeof followTrade>) {
  try {
    yield* call(post, PATH, named(payload));
    noticeSuccess(translate('follow_trade_success'));
    payload.onEnd?.(true);
  } catch (error) {
    noticeError(failureOf(error, 'follow_trade_not_success').message);
    payload.onEnd?.(false);
  }
}

function* unfollow({ payload }: ActionOf<typeof unfollowTrade>) {
  try {
    // The DELETE names its target in the query, as in "?followable_type=Trade&followable_id=1",
    // where the POST sends the same fields as its body.
    yield* call(deleteRequest, withQuery(PATH, named(payload)));
    noticeSuccess(translate('unfollow_trade_success'));
    payload.onEnd?.(true);
  } catch (error) {
    noticeError(failureOf(error, 'unfollow_trade_not_success').message);
    payload.onEnd?.(false);
  }
}
