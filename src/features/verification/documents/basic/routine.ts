/*
 * Posts the collected documents to the exchange and tells subscribers when the basic document
 * status becomes verified. Each submission ends in a success or an error action, and either one
 * turns `submitting` in the slice back to false.
 */
import { call, put, race, take, takeEvery, takeLeading } from 'typed-redux-saga';
import { failureOf, postOnce } from '@/core/http';
import { selectUserBasicDocStatus } from '@/core/session';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { DOCUMENT_SOURCES_MAP } from '../../records';
import { untilVerified } from '../../untilVerified';
import {
  submitDocuments,
  submitDocumentsError,
  submitDocumentsSuccess,
  subscribeUserBasicDocStatusVerified,
  unsubscribeUserBasicDocStatusVerified,
} from './actions';

export function* watchVerifyBasicDocuments() {
  // While one submission is running, further ones are dropped, so a second tap posts nothing.
  yield* takeLeading(submitDocuments, handleSubmitDocuments);
  yield* takeEvery(subscribeUserBasicDocStatusVerified, followBasicDocuments);
}

function* handleSubmitDocuments({ payload }: ActionOf<typeof submitDocuments>) {
  const { uploadCallback, verifyPurpose, dontShowNotice, ...documents } = payload;
  try {
    yield* postOnce('/api/v1/documents/upload_basic_documents', {
      ...documents,
      source: DOCUMENT_SOURCES_MAP.UPLOAD,
      verify_purpose: verifyPurpose,
    });
  } catch (error) {
    yield* put(submitDocumentsError());
    yield* call(noticeError, failureOf(error).message);
    // Leaving here keeps `uploadCallback` and the success notice from following a failure.
    return;
  }
  yield* put(submitDocumentsSuccess());
  uploadCallback?.();
  if (!dontShowNotice) yield* call(noticeSuccess, translate('document_received'));
}

function* followBasicDocuments({ payload }: ActionOf<typeof subscribeUserBasicDocStatusVerified>) {
  // An unsubscribe without payload ends every wait; with one, it ends only those started with that
  // same object, compared by identity.
  const endsIt = ({ type, payload: meant }: { type: string; payload?: unknown }) =>
    type === unsubscribeUserBasicDocStatusVerified.type && (!meant || meant === payload);
  const { verified } = yield* race({ verified: call(untilVerified, selectUserBasicDocStatus), end: take(endsIt) });
  if (verified) payload.onBasicDocVerified();
}
