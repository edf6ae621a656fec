/*
 * Answers fetchMyAssetList by asking the server for the position, then puts the success or error
 * action that the slice stores.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { addFlashMessage } from '@/core/flash/actions';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import type { LendingPosition } from '../records';
import { fetchMyAssetList, fetchMyAssetListError, fetchMyAssetListSuccess } from './actions';

export function* watchMyAssetList() {
  // A newer request cancels the handler still running, so an older answer can't overwrite a later
  // one.
  yield* takeLatest(fetchMyAssetList, endsRefresh(onFetchMyAssetList));
}

function* onFetchMyAssetList({ payload }: ActionOf<typeof fetchMyAssetList>) {
  try {
    yield* put(fetchMyAssetListSuccess(yield* call(get<LendingPosition>, '/api/v1/lending_requests/my_assets')));
  } catch (error) {
    const { message } = failureOf(error);
    // The error action follows in either case, so the page can still show the message.
    if (!payload?.isQuiet) yield* put(addFlashMessage({ type: 'danger', message }));
    yield* put(fetchMyAssetListError({ message }));
  }
}
