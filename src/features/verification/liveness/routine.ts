/*
 * Does the requests of the face check and the ID check with one set of workers, which take their
 * path and actions from an entry of CHECKS. The camera, the link for another device, feedback and
 * the change of method have workers of their own. Results go to the slice as actions; loadCurrent
 * also reads the slice, to notice that a check has ended.
 */
import { call, put, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { failureOf, get, post, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { hasVideoInput } from '@/platform/videoInput';
import { getUserDocument } from '../documents/wizard/actions';
import { handInKey } from '../handInKey';
import {
  changeVerifyMethod,
  loadHasVideoInputDevice,
  loadHasVideoInputDeviceSuccess,
  preBuildLivenessDetection,
  preBuildLivenessDetectionError,
  preBuildLivenessDetectionSuccess,
  submitLivenessDetectionFeedback,
} from './actions';
import { CHECKS, type Check, type CheckName } from './checks';
import { onChangeVerifyMethod } from './onChangeVerifyMethod';
import type { CurrentVerificationAnswer, FailedCountAnswer } from './records';
import { verifyWithLdkyc } from './slice';

export function* watchVerifyWithLdkyc() {
  for (const name of Object.keys(CHECKS) as CheckName[]) {
    const check = CHECKS[name];
    // A further key for the same check is dropped while one is being handed in; the other check
    // has a watcher of its own and isn't held up. The extra argument comes before the action,
    // hence the order of submit's parameters.
    yield* takeLeading(check.submit, submit, check);
    // Gets the name instead of the check, because loadCurrent needs it to find its part of the
    // state.
    yield* takeLatest(check.load, loadCurrent, name);
    yield* takeLatest(check.countFailure, countFailure, check);
    yield* takeLatest(check.loadCount, loadCount, check);
  }
  yield* takeLeading(changeVerifyMethod, onChangeVerifyMethod);
  yield* takeLatest(submitLivenessDetectionFeedback, sendFeedback);
  yield* takeLatest(loadHasVideoInputDevice, lookForCamera);
  yield* takeLatest(preBuildLivenessDetection, buildLink);
}

const askForCurrent = (check: Check) => get<CurrentVerificationAnswer>(`${check.path}/current`);

function* submit(check: Check, { payload: key }: ActionOf<Check['submit']>) {
  try {
    // The second function tells whether the exchange already has this key as its current check, so
    // that a lost answer needn't count as a refusal.
    yield* handInKey(
      () => post(`${check.path}/${segment(key)}`),
      async () => (await askForCurrent(check)).verification?.identity_access_key === key,
    );
    yield* put(check.accepted(key));
    // After accepted, the slice holds a pending check of its own making; this load replaces it by
    // what the exchange says.
    yield* put(check.load());
  } catch (error) {
    yield* put(check.refused(failureOf(error).message));
  }
}

/** When a check has ended, its document has moved on. */
function* loadCurrent(name: CheckName) {
  const check = CHECKS[name];
  // Read before the request, since check.loaded overwrites it: with K1 before and null after, the
  // check has ended and the documents are loaded; with null or nothing before, they aren't.
  const before = (yield* select(verifyWithLdkyc.select))[name].verification;
  try {
    const { verification } = yield* call(askForCurrent, check);
    yield* put(check.loaded(verification));
    if (before && !verification) yield* put(getUserDocument());
  } catch (error) {
    reportError(error); // who waits asks again
    yield* put(check.notLoaded());
  }
}

function* countFailure(check: Check) {
  try {
    const { continuous_failed_count } = yield* call(post<FailedCountAnswer>, `${check.path}/fail`);
    yield* put(check.failureCounted(continuous_failed_count));
  } catch (error) {
    reportError(error); // they only get another try
  }
}

function* loadCount(check: Check) {
  try {
    const { continuous_failed_count } = yield* call(get<FailedCountAnswer>, `${check.path}/continuous_failed_count`);
    yield* put(check.countLoaded(continuous_failed_count));
  } catch (error) {
    reportError(error); // as above
  }
}

function* sendFeedback({ payload }: ActionOf<typeof submitLivenessDetectionFeedback>) {
  try {
    yield* call(post, '/api/v1/customer_ratings/liveness_detection', payload);
  } catch (error) {
    reportError(error); // it helps us, not whoever wrote it
  }
}

function* lookForCamera() {
  // No catch here, unlike in the other workers: a rejection of hasVideoInput would leave this
  // saga.
  yield* put(loadHasVideoInputDeviceSuccess(yield* call(hasVideoInput)));
}

function* buildLink() {
  try {
    const { url } = yield* call(post<{ url: string }>, `${CHECKS.liveness.path}/pre_build`);
    yield* put(preBuildLivenessDetectionSuccess(url));
  } catch (error) {
    yield* put(preBuildLivenessDetectionError(failureOf(error).message));
  }
}
