/*
 * Keeps one challenge at a time, as the server last described it. A load sets isLoading and ends
 * in success or error; handing in a key shows a pending result at once, which the next load
 * replaces.
 */
import { defineSlice } from '@/core/store';
import type { LivenessChallenge, LivenessVerification } from '../records';
import {
  fetchResultVerify,
  fetchResultVerifyError,
  fetchResultVerifySuccess,
  verifyChallenge,
  verifyChallengeError,
} from './actions';

interface VerifyLivenessState {
  /** Of the challenge that the rest is about. */
  token?: string;
  user?: LivenessChallenge['user'];
  userDocument?: LivenessChallenge['user_document'];
  resultVerify: LivenessVerification | null;
  /** In a row. */
  failedCount: number;
  errorMessages: string[];
  isLoading: boolean;
}

const initial: VerifyLivenessState = { resultVerify: null, failedCount: 0, errorMessages: [], isLoading: false };

/** A check of somebody's face that goes on on this device. */
export const verifyLiveness = defineSlice({
  key: 'verifyLiveness',
  initial,
  on: on => {
    // After T1, another load of T1 keeps what is on the screen, while T2 starts from initial, so
    // the user and result of T1 can't show under T2.
    on(fetchResultVerify, (state, token) => ({
      ...(token === state.token ? state : { ...initial, token }),
      isLoading: true,
    }));
    on(fetchResultVerifySuccess, (state, challenge) => ({
      ...state,
      user: challenge.user,
      userDocument: challenge.user_document,
      resultVerify: challenge.verification,
      failedCount: challenge.continuous_failed_count,
      errorMessages: [],
      isLoading: false,
    }));
    on(fetchResultVerifyError, (state, message) => ({ ...state, errorMessages: [message], isLoading: false }));
    // Set before the server has answered, so that the check counts as under way from the moment
    // the key is there.
    on(verifyChallenge, (state, { identityAccessKey }) => ({
      ...state,
      resultVerify: { status: 'pending', identity_access_key: identityAccessKey },
      errorMessages: [],
    }));
    // Takes back the pending result from verifyChallenge, since this key was not accepted.
    on(verifyChallengeError, (state, message) => ({ ...state, resultVerify: null, errorMessages: [message] }));
  },
  resetAtLogout: true,
});
