/*
 * Uploads each submitted document and reports the outcome twice: to the store through an action,
 * and to the sender through the callbacks in the payload.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { failureOf, upload } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { submitDocument, submitDocumentError, submitDocumentSuccess } from './actions';

export function* watchSubmitDocument() {
  yield* takeEvery(submitDocument, handleSubmitDocument);
}

function* handleSubmitDocument({ payload }: ActionOf<typeof submitDocument>) {
  const { submitPath, documentSubmitData, onProgress, onDialogSubmitted, onDocumentUploaded } = payload;
  let answer: unknown;
  try {
    answer = yield* call(upload<unknown>, submitPath, documentSubmitData, {}, onProgress);
  } catch (error) {
    // The store gets the error before the callback runs, so the hook that then marks itself as
    // failed finds this error and not an earlier one.
    yield* put(submitDocumentError({ error: failureOf(error) }));
    onDialogSubmitted?.(false);
    return;
  }
  yield* put(submitDocumentSuccess());
  onDialogSubmitted?.(true);
  onDocumentUploaded?.(answer);
}
