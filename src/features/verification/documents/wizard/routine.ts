import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { getUserDocument, getUserDocumentError, getUserDocumentSuccess } from './actions';
import type { UserDocumentAnswer } from './records';

export function* watchAccountVerifyDocumentWizard() {
  yield* takeLatest(getUserDocument, handleGetUserDocument);
}

/** Asks how the user's documents stand. Also for routines that have just handed something in and go on by the answer. */
export function* handleGetUserDocument({ payload }: Partial<ActionOf<typeof getUserDocument>> = {}) {
  try {
    const answer = yield* call(get<UserDocumentAnswer>, '/api/v1/users/document', {
      needed_seconds: payload?.neededSeconds,
    });
    const isFinalStep = !answer.user_document.required_document_specification?.[0];
    yield* put(getUserDocumentSuccess({ ...answer, isFinalStep }));
  } catch (error) {
    yield* put(getUserDocumentError(failureOf(error).message));
  }
}
