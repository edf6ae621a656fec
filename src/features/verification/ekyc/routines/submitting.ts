/*
 * Uploads the collected documents in one request and settles the outcome in the store. An accepted
 * upload empties the collection, while a refused or failed one keeps it and raises the error flag
 * with a toast, so the same pictures can be sent again.
 */
import { call, put, select } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { post } from '@/core/http';
import { selectVerifySource } from '@/core/session';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { translate } from '@/i18n';
import { setUserDocument, verifyDocumentWizard } from '../../documents/wizard';
import { setDocuments, type submitDocuments, uploadDocumentError } from '../actions';
import type { SubmittedDocuments } from '../records';

/** Hands in what the own camera has collected. It stays here until the server accepts it. */
export function* handleSubmitDocuments({ payload }: ActionOf<typeof submitDocuments>) {
  const { documents, callback, isFinalStep } = payload;
  yield* put(uploadDocumentError(false));
  try {
    const verify_source = yield* select(selectVerifySource);
    const command = { documents, verify_source };
    const answer = yield* call(post<SubmittedDocuments>, '/api/v1/documents/upload_documents', command);
    // Comes before success is looked at, so the status is noted from a refused answer too.
    if (isFinalStep) yield* noteStatus(answer);
    // Leaving out isReadyForNextStep makes the slice set it back to false along with the empty
    // list.
    if (answer.success) yield* put(setDocuments({ documents: [] }));
    else yield* tellRefusal();
    // Runs for a refusal as well, so the caller has to look at success in the answer. When the
    // request throws, it isn't called.
    callback?.(answer);
  } catch (error) {
    reportError(error, { feat: 'vantorix_ekyc' });
    yield* tellRefusal();
  }
}

function* noteStatus({ doc_status }: SubmittedDocuments) {
  const wizard = yield* select(verifyDocumentWizard.select);
  // The whole wizard is handed over, so both levels are spread to keep every field but doc_status.
  yield* put(setUserDocument({ ...wizard, userDocument: { ...wizard.userDocument, doc_status } }));
}

function* tellRefusal() {
  yield* call(noticeError, translate('mde_cannot_process_file'));
  yield* put(uploadDocumentError(true));
}
