/*
 * Reports a finished Passbase check to the exchange and keeps the count of failed tries in the
 * store up to date. The key goes through handInKey, which on a doubtful error asks haveArrived
 * before it sends again. After that the user's document is reloaded, and only then do the caller's
 * callback and the move to the landing page follow. The two counter routines take the number from
 * the server's answer and never add to it themselves.
 */
import { call, put } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { failureOf, get, mayHaveBeenDone, post, putRequest, segment } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import type { ActionOf } from '@/core/store';
import { submitIdentifyKeySuccess } from '../../actions';
import { handleGetUserDocument } from '../../documents/wizard';
import { handInKey } from '../../handInKey';
import {
  fetchCurrentUserContinuousFailedCountSuccess,
  increaseFailCountSuccess,
  type submitIdentifyKey,
  submitIdentifyKeyError,
} from '../actions';
import { haveArrived } from './haveArrived';

const passbase = '/api/v1/passbase_verifications';

/** Tells the exchange under which key Passbase has the documents. */
export function* handleSaveIdentityAccessKey({ payload }: ActionOf<typeof submitIdentifyKey>) {
  const { identityAccessKey, verifyPurpose, saveIdentityAccessKeyCallback, isEncouragingKYCFlow } = payload;
  try {
    const path = `${passbase}/${segment(identityAccessKey)}`;
    const savedAt = yield* handInKey(() => post<string>(path, { verify_purpose: verifyPurpose }), haveArrived);
    // Undefined when the answer got lost but haveArrived found the documents there. No success
    // action goes out then, and the reload below is what brings the new standing.
    if (savedAt) yield* put(submitIdentifyKeySuccess(savedAt));
    yield* handleGetUserDocument();
    saveIdentityAccessKeyCallback?.();
    if (isEncouragingKYCFlow) yield* put(stateGo({ type: 'root.landing' }));
  } catch (error) {
    yield* put(submitIdentifyKeyError(failureOf(error).message));
    // An error that leaves the outcome open can still end here, from the second send inside
    // handInKey. The caller hears of a refusal only when the key surely wasn't taken.
    if (!mayHaveBeenDone(error)) payload.onRefused?.();
  }
}

interface Failures {
  continuous_failed_count: number;
}

export function* handleIncreaseFailCount() {
  try {
    const { continuous_failed_count } = yield* call(putRequest<Failures>, `${passbase}/fail`);
    yield* put(increaseFailCountSuccess(continuous_failed_count));
  } catch (error) {
    reportError(error); // counted or not, the user can try again
  }
}

export function* handleFetchContinuousFailedCount() {
  try {
    const { continuous_failed_count } = yield* call(get<Failures>, `${passbase}/continuous_failed_count`);
    yield* put(fetchCurrentUserContinuousFailedCountSuccess(continuous_failed_count));
  } catch (error) {
    reportError(error); // the next failure brings the count
  }
}
