/*
 * Loads the game with the given id and answers with a success or an error action, which the slice
 * of the page turns into state.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { loadGamehubItemPreview, loadGamehubItemPreviewError, loadGamehubItemPreviewSuccess } from '../actions';
import type { GamehubItem } from '../records';

export function* watchGamehubItemPreview() {
  // When another game is asked for, the load still running is dropped, so a late answer cannot
  // replace the newer one.
  yield* takeLatest(loadGamehubItemPreview, load);
}

function* load({ payload: { id } }: ActionOf<typeof loadGamehubItemPreview>) {
  try {
    yield* put(loadGamehubItemPreviewSuccess(yield* call(get<GamehubItem>, `/api/v1/gamehub_items/${segment(id)}`)));
  } catch (thrown) {
    const { message: error, status } = failureOf(thrown);
    // Only a 404 sets `notFound`; after other failures the same request may still succeed later.
    yield* put(loadGamehubItemPreviewError({ error, notFound: status === 404 }));
  }
}
