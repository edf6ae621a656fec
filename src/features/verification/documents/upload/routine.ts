/*
 * Carries out uploads: each uploadDocument action becomes one request, with made-up progress
 * beside it. The outcome goes to the store first and to the callbacks after that, so whoever is
 * called back finds the store up to date. onCompleted follows onSuccess or onError.
 */
import { call, delay, fork, put, race, select, take, takeEvery } from 'typed-redux-saga';
import { sendEventLog } from '@/core/analytics';
import { selectServerEnv } from '@/core/env';
import type { UploadAnswer } from '@/core/file-upload/records';
import { failureOf, upload } from '@/core/http';
import type { ActionOf, RootState } from '@/core/store';
import { translate } from '@/i18n';
import { increasePercentage, uploadDocument, uploadDocumentError, uploadDocumentSuccess } from './actions';

export function* watchUploadDocument() {
  // takeEvery doesn't wait for or cancel an earlier upload. Several can run at once, though they
  // share one slice.
  yield* takeEvery(uploadDocument, handleUploadDocument);
}

export function* handleUploadDocument({ payload }: ActionOf<typeof uploadDocument>) {
  const { path, data, type: docType, onSuccess, onError, onCompleted } = payload;
  // Forked, so that the request starts without waiting for it. The fork belongs to this handler,
  // which ends only when the progress does: both outcomes therefore have to put their action.
  yield* fork(showProgress);
  const Lang = yield* select((state: RootState) => selectServerEnv(state, 'locale', ''));
  let answer: UploadAnswer;
  try {
    answer = yield* call(upload<UploadAnswer>, path, data, { Lang });
  } catch (error) {
    const { message, status } = failureOf(error);
    // The marker may stand anywhere in the message. If it does, the user gets its translation in
    // place of the server's words.
    const instructionExpired = message.includes(TOO_LATE);
    sendEventLog('handleUploadError', { docType, status });
    yield* put(
      uploadDocumentError({ errorMessage: instructionExpired ? translate(TOO_LATE) : message, instructionExpired }),
    );
    onError?.(error);
    onCompleted?.();
    return;
  }
  // Outside the try, so that an error thrown by onSuccess isn't taken for a failed upload.
  sendEventLog('handleUploadSuccess', { docType });
  yield* put(uploadDocumentSuccess());
  onSuccess?.(answer);
  onCompleted?.();
}

/** Somewhere in what the servers say when the time for an instruction was over. */
const TOO_LATE = 'document_uploading_time_has_expired';

/** Something moves while people wait. */
function* showProgress() {
  // The race cancels the loser. tick never returns by itself, so it is the success or the error
  // that stops it.
  yield* race({ ticks: call(tick), end: take([uploadDocumentSuccess, uploadDocumentError]) });
}

function* tick() {
  while (true) {
    // Waits 80 to 159 ms. The slice adds 10 for each tick and stops at 100, so the bar is full
    // after ten ticks, about 0.8 to 1.6 seconds, even if the request takes longer.
    yield* delay(80 + Math.floor(Math.random() * 80));
    yield* put(increasePercentage());
  }
}
