/*
 * Loads the box at each fetchGiftBox and reports the outcome to the slice. A loaded box is also
 * stored under giftBox, outside the store.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import { jstorage } from '@/core/storage';
import { untilLogout } from '@/core/store';
import { sendJstorage } from '@/navigation/shell-bridge/pageState';
import { fetchGiftBox, fetchGiftBoxError, fetchGiftBoxSuccess } from './actions';
import type { GiftBox } from './records';

export const watchGiftBox = untilLogout(function* () {
  // Requests are not merged: each one starts its own load, even while another is running.
  yield* takeEvery(fetchGiftBox, load);
});

function* load() {
  try {
    const data = yield* call(get<GiftBox>, '/api/v1/gift_boxes');
    yield* put(fetchGiftBoxSuccess({ data }));
    // Written before sendJstorage, so that the new box is already in the storage when that runs.
    jstorage.set('giftBox', data);
    sendJstorage(); // the older phone app around the website draws the box itself
  } catch (error) {
    yield* put(fetchGiftBoxError({ error: failureOf(error) }));
  }
}
