/*
 * Fetches the offer for its page and saves whether its owner is blocked, reporting each outcome as
 * an action for the store. `watchOfferDetails` has to run for either request to be heard.
 */
import { call, put, takeEvery, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, postOnce, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { addOffer } from '../offer-price/actions';
import { reloadMarket } from '../offers-list/actions';
import type { OfferRecord } from '../records';
import {
  loadOffer,
  loadOfferError,
  loadOfferSuccess,
  updateBlocking,
  updateBlockingError,
  updateBlockingSuccess,
} from './actions';

export function* watchOfferDetails() {
  // A newer load cancels the one before, so a late answer can't replace the offer asked for last.
  // Blockings are all carried through, since each one changes something on the server.
  yield* takeLatest(loadOffer, endsRefresh(load));
  yield* takeEvery(updateBlocking, updateProfileBlock);
}

function* load({ payload: { id } }: ActionOf<typeof loadOffer>) {
  try {
    const offer = yield* call(get<OfferRecord>, `/api/v1/offers/${segment(id)}`);
    yield* put(loadOfferSuccess(offer));
    yield* put(addOffer(offer));
  } catch (thrown) {
    const error = failureOf(thrown);
    yield* put(loadOfferError(error));
  }
}

export function* updateProfileBlock({ payload: { username, value } }: ActionOf<typeof updateBlocking>) {
  try {
    yield* postOnce(`/api/v1/profile/${segment(username)}/update_block`, { is_blocked: value });
    // The name goes along so that the slice can tell whose answer it is. The market is reloaded
    // only after the server has agreed.
    yield* put(updateBlockingSuccess(value, username));
    yield* put(reloadMarket());
  } catch (thrown) {
    const error = failureOf(thrown);
    yield* put(updateBlockingError(error, username));
  }
}
