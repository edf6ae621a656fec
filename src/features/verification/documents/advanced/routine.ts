/*
 * Hands in advanced documents and tells subscribers when the user's documents are verified. A
 * submission is posted, the user's document is loaded again, and only then does success empty what
 * was taken; a failed post leaves it in the slice for another try. Each subscription runs a race
 * of its own.
 */
import { call, put, race, take, takeEvery, takeLeading } from 'typed-redux-saga';
import { failureOf, postOnce } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { selectUserDocStatus } from '@/core/session';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { untilVerified } from '../../untilVerified';
import { handleGetUserDocument } from '../wizard';
import {
  submitDocuments,
  submitDocumentsError,
  submitDocumentsSuccess,
  subscribeUserDocStatusChanged,
  unsubscribeUserDocStatusChanged,
} from './actions';

export function* watchVerifyAdvancedDocuments() {
  // Drops further submissions while one is under way, so a double press doesn't post twice.
  yield* takeLeading(submitDocuments, handleSubmitDocuments);
  yield* takeEvery(subscribeUserDocStatusChanged, followDocuments);
}

function* handleSubmitDocuments({ payload }: ActionOf<typeof submitDocuments>) {
  const { documents, redirectAfterSubmit } = payload;
  try {
    yield* postOnce('/api/v1/documents/upload_advanced_documents', { documents });
  } catch (error) {
    yield* put(submitDocumentsError());
    yield* call(noticeError, failureOf(error).message);
    return;
  }
  yield* handleGetUserDocument(); // before anything else is drawn: nothing of it is asked for any more
  yield* put(submitDocumentsSuccess());
  yield* call(noticeSuccess, translate('document_received'));
  if (redirectAfterSubmit) yield* put(stateGo({ type: 'root.kyc' }));
}

function* followDocuments({ payload }: ActionOf<typeof subscribeUserDocStatusChanged>) {
  // Compares payloads by identity: an unsubscribe needs the very object that subscribed, or none
  // to end them all.
  const endsIt = ({ type, payload: meant }: { type: string; payload?: unknown }) =>
    type === unsubscribeUserDocStatusChanged.type && (!meant || meant === payload);
  // The race cancels its loser; if the unsubscribe wins, verified is undefined and nobody is
  // called.
  const { verified } = yield* race({ verified: call(untilVerified, selectUserDocStatus), end: take(endsIt) });
  if (verified) payload.onDocVerified();
}
