/*
 * Carries out the blacklist's two requests. A fetch puts its page or its failure into the store;
 * an unblocking posts first, then reports the name, which hides it from the list, and asks the
 * market to reload.
 */
import { call, put, takeEvery, takeLatest } from 'typed-redux-saga';
import { failureOf, get, postOnce, segment } from '@/core/http';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError } from '@/core/toast';
import { reloadMarket } from '@/features/p2p/offers/offers-list/actions';
import {
  type BlackListPage,
  getBlackList,
  getBlackListError,
  getBlackListSuccess,
  removeBlocking,
  removeBlockingError,
  removeBlockingSuccess,
} from './actions';

export const watchAccountSettingsBlacklist = untilLogout(function* () {
  // When pages are turned quickly, only the last one asked for reaches the store.
  yield* takeLatest(getBlackList, handleGetBlackList);
  // Several traders may be unblocked at the same time, and no request cancels another.
  yield* takeEvery(removeBlocking, handleRemoveBlocking);
});

function* handleGetBlackList({ payload }: ActionOf<typeof getBlackList>) {
  try {
    yield* put(getBlackListSuccess(yield* call(get<BlackListPage>, '/api/v1/blockings', payload)));
  } catch (error) {
    yield* put(getBlackListError({ msg: failureOf(error).message, payload }));
  }
}

function* handleRemoveBlocking({ payload }: ActionOf<typeof removeBlocking>) {
  const { username } = payload;
  try {
    yield* postOnce(`/api/v1/profile/${segment(username)}/update_block`, payload);
    yield* put(removeBlockingSuccess(username));
    yield* put(reloadMarket()); // their offers are back
  } catch (error) {
    const { message: msg } = failureOf(error);
    // Told here as a toast, because the slice keeps no message of a failed unblocking.
    noticeError(msg);
    yield* put(removeBlockingError({ msg, payload }));
  }
}
