/*
 * Loads a challenge by its token, hands in the key that the service gave and counts failures. Both
 * verify and countFailure finish by putting fetchResultVerify, so the server's newest answer
 * reaches the slice through load.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { failureOf, get, post, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { handInKey } from '../../handInKey';
import type { LivenessChallenge } from '../records';
import {
  failChallenge,
  fetchResultVerify,
  fetchResultVerifyError,
  fetchResultVerifySuccess,
  verifyChallenge,
  verifyChallengeError,
} from './actions';

export function* watchVerifyLiveness() {
  yield* takeLatest(fetchResultVerify, load);
  // While one key is being handed in, a further verifyChallenge is dropped; the loads above do the
  // opposite, where the newest request wins.
  yield* takeLeading(verifyChallenge, verify);
  yield* takeLatest(failChallenge, countFailure);
}

/** The token stands for whoever began the check: nobody has to be signed in here. */
const pathOf = (token: string) => `/api/v1/liveness_challenges/${segment(token)}`;
const askFor = (token: string) => get<LivenessChallenge>(pathOf(token));

function* load({ payload: token }: ActionOf<typeof fetchResultVerify>) {
  try {
    yield* put(fetchResultVerifySuccess(yield* call(askFor, token)));
  } catch (error) {
    yield* put(fetchResultVerifyError(failureOf(error).message));
  }
}

function* verify({ payload: { token, identityAccessKey } }: ActionOf<typeof verifyChallenge>) {
  try {
    // The second function asks whether the challenge already carries this very key, which shows
    // that it arrived even if the answer to the post got lost.
    yield* handInKey(
      () => post(`${pathOf(token)}/${segment(identityAccessKey)}`),
      async () => (await askFor(token)).verification?.identity_access_key === identityAccessKey,
    );
    yield* put(fetchResultVerify(token));
  } catch (error) {
    yield* put(verifyChallengeError(failureOf(error).message));
  }
}

function* countFailure({ payload: token }: ActionOf<typeof failChallenge>) {
  try {
    yield* call(post, `${pathOf(token)}/fail`);
    yield* put(fetchResultVerify(token));
  } catch (error) {
    reportError(error); // they only get another try
  }
}
