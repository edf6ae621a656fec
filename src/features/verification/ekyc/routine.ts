/*
 * Ties the actions of the eKYC screens to the sagas that carry them out. The choice of helper is
 * the rule to keep: `takeLeading` ignores a repeat while the first still runs, for things that
 * must not be sent twice, and `takeLatest` drops the older run in favour of the newer. The work
 * itself lies in the handlers, except for the change of method, which is wrapped here so that its
 * end is announced.
 */
import { put, takeLatest, takeLeading } from 'typed-redux-saga';
import { changeMethod } from '../changeMethod';
import {
  changeVerifyMethod,
  changeVerifyMethodEnded,
  fetchAccessKeyForSumsub,
  fetchAvailableCountryCodes,
  fetchCurrentUserContinuousFailedCount,
  fetchDocumentRequirements,
  increaseFailCount,
  submitApplicantId,
  submitBvn,
  submitDocuments,
  submitIdentifyKey,
  updateCountryCode,
  uploadAttachment,
  uploadIdentity,
  uploadLiveness,
} from './actions';
import { handleUploadAttachment } from './routines/attachments';
import { handleSubmitBvn, handleUploadIdentity, handleUploadLiveness } from './routines/collecting';
import {
  handleFetchContinuousFailedCount,
  handleIncreaseFailCount,
  handleSaveIdentityAccessKey,
} from './routines/passbase';
import {
  handleFetchAvailableCountryCodes,
  handleFetchDocumentRequirements,
  handleUpdateCountryCode,
} from './routines/requirements';
import { handleSubmitDocuments } from './routines/submitting';
import { handleFetchSumsubAccessKey, handleSubmitApplicantId } from './routines/sumsub';

export function* watchAccountVerifyWithEKyc() {
  // A key or a document is handed in once: the second time the server would refuse what it has just accepted.
  yield* takeLeading(submitIdentifyKey, handleSaveIdentityAccessKey);
  yield* takeLatest(increaseFailCount, handleIncreaseFailCount);
  // Of several overlapping questions only the newest answer is used, so an older count can't
  // overwrite it.
  yield* takeLatest(fetchCurrentUserContinuousFailedCount, handleFetchContinuousFailedCount);
  yield* takeLeading(changeVerifyMethod, handleChangeVerifyMethod);
  yield* takeLatest(fetchAccessKeyForSumsub, handleFetchSumsubAccessKey);
  // A second press while an applicant is on its way is dropped, not queued; once the first has
  // ended, the same applicant can be sent again.
  yield* takeLeading(submitApplicantId, handleSubmitApplicantId);
  // A new upload cancels the saga of the one before it, whose `callback` is then not called.
  // Pictures that belong together therefore have to go out within one action, as the liveness
  // frames do.
  yield* takeLatest(uploadAttachment, handleUploadAttachment);
  yield* takeLatest(uploadLiveness, handleUploadLiveness);
  yield* takeLatest(uploadIdentity, handleUploadIdentity);
  yield* takeLatest(fetchAvailableCountryCodes, handleFetchAvailableCountryCodes);
  yield* takeLatest(fetchDocumentRequirements, handleFetchDocumentRequirements);
  yield* takeLatest(updateCountryCode, handleUpdateCountryCode);
  yield* takeLeading(submitDocuments, handleSubmitDocuments);
  yield* takeLatest(submitBvn, handleSubmitBvn);
}

/**
 * The closing action is put only when `changeMethod` returns, so that one has to deal with its own
 * failures. An error that escaped it would skip the closing action and, as sagas pass errors
 * upwards, stop the watchers above as well.
 */
function* handleChangeVerifyMethod() {
  yield* changeMethod();
  yield* put(changeVerifyMethodEnded());
}
