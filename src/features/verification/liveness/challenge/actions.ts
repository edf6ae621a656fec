import { action } from '@/core/store/action';
import type { LivenessChallenge } from '../records';

const type = (name: string) => `vantorix/account/verify/verify-liveness/${name}`;

/** Asks how the challenge of this token stands. */
export const fetchResultVerify = action<string>(type('FETCH_RESULT_VERIFY'));
export const fetchResultVerifySuccess = action<LivenessChallenge>(type('FETCH_RESULT_VERIFY_SUCCESS'));
export const fetchResultVerifyError = action<string>(type('FETCH_RESULT_VERIFY_ERROR'));

/** Hands in what the liveness service gave for a face that it has seen. */
export const verifyChallenge = action<{ token: string; identityAccessKey: string }>(type('VERIFY_CHALLENGE'));
export const verifyChallengeError = action<string>(type('VERIFY_CHALLENGE_ERROR'));
/** A try failed: it counts for the device where the check began, too. */
export const failChallenge = action<string>(type('FAIL_CHALLENGE'));
