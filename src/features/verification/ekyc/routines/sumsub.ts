/*
 * Fetches the token that opens Sumsub for this user and later reports the applicant to the
 * exchange. The report goes through handInKey, then the user's document is reloaded before the
 * optional move to the landing page.
 */
import { call, put } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { failureOf, get, mayHaveBeenDone, post, segment } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import type { ActionOf } from '@/core/store';
import { handleGetUserDocument } from '../../documents/wizard';
import { handInKey } from '../../handInKey';
import {
  saveSumsubAccessKeyResponse,
  type submitApplicantId,
  submitApplicantIdError,
  submitApplicantIdSuccess,
} from '../actions';
import type { SumsubToken } from '../records';
import { haveArrived } from './haveArrived';

const sumsub = '/api/v1/sumsub_verifications';

export function* handleFetchSumsubAccessKey() {
  try {
    yield* put(saveSumsubAccessKeyResponse(yield* call(get<SumsubToken>, `${sumsub}/sumsub_access_token`)));
  } catch (error) {
    reportError(error);
    // A failed request is given the shape of a refused answer, so the slice handles both in one
    // branch: it stores the description as the error and leaves an earlier token in place.
    yield* put(saveSumsubAccessKeyResponse({ success: false, description: failureOf(error).message }));
  }
}

/** Tells the exchange whose documents Sumsub has. */
export function* handleSubmitApplicantId({ payload }: ActionOf<typeof submitApplicantId>) {
  try {
    // The result is dropped: whether the send was answered or haveArrived found the documents,
    // success is reported alike.
    yield* handInKey(() => post(`${sumsub}/${segment(payload.applicantId)}`), haveArrived);
    yield* put(submitApplicantIdSuccess());
    yield* handleGetUserDocument();
    if (payload.isEncouragingKYCFlow) yield* put(stateGo({ type: 'root.landing' }));
  } catch (error) {
    reportError(error);
    yield* put(submitApplicantIdError(failureOf(error).message));
    // Stays silent while the applicant may have been taken after all, since onRefused stands for a
    // certain no.
    if (!mayHaveBeenDone(error)) payload.onRefused?.();
  }
}
