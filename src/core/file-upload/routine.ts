/*
 * Each dispatched upload runs in its own saga, so several can overlap. The outcome goes to the
 * action's callbacks, not into the store.
 */
import { call, takeEvery } from 'typed-redux-saga';
import { upload } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { uploadNewFile } from './actions';
import type { UploadAnswer } from './records';

export function* watchFileUpload() {
  yield* takeEvery(uploadNewFile, handleUploadNewFile);
}

function* handleUploadNewFile({ payload }: ActionOf<typeof uploadNewFile>) {
  const { path, data, onProgress, onSuccess, onError, onCompleted } = payload;
  try {
    onSuccess(yield* call(upload<UploadAnswer>, path, data, {}, onProgress));
  } catch (error) {
    onError(error);
  } finally {
    // Also runs when the saga is cancelled mid-upload, with neither onSuccess nor onError called.
    onCompleted();
  }
}
