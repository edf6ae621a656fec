/*
 * Sends the newcomer's referral answer as a login step and leads on to whatever step the answer
 * names, or to the welcome when none is missing.
 */
import { call, put, takeLeading } from 'typed-redux-saga';
import { clearFlashMessages } from '@/core/flash/actions';
import { failureOf } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import type { ActionOf } from '@/core/store';
import { loginReferral, loginReferralError, requestLoginCompleted } from '../actions';
import { stepAfter, takeStep, tellFailedStep, welcomeNewcomer } from '../steps';
import { getFpVisitorId } from '../visitor';

export function* watchLoginReferral() {
  // While one submission runs, further ones are dropped, so a double tap sends the step once.
  yield* takeLeading(loginReferral, handleLoginReferral);
}

function* handleLoginReferral({ payload }: ActionOf<typeof loginReferral>) {
  try {
    const fp_visitor_id = yield* call(getFpVisitorId);
    // Throws when the step failed or the answer holds neither a step nor a user; both end in the
    // catch below.
    const step = stepAfter(yield* takeStep({ ...payload, fp_visitor_id }));
    if (step) yield* put(stateGo(step));
    else yield* welcomeNewcomer();
    yield* put(clearFlashMessages());
  } catch (thrown) {
    const error = failureOf(thrown);
    yield* put(loginReferralError({ message: error.message }));
    yield* tellFailedStep(error);
  } finally {
    // Runs after success and failure alike; without it the form's button would go on loading after
    // a refused entry.
    yield* put(requestLoginCompleted());
  }
}
