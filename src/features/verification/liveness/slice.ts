/*
 * Keeps the same four facts for the face check and the ID check, each under its name in CHECKS,
 * and beside them what is known of the camera, the link for another device and the change of
 * method. The loop registers one set of handlers per check, so an action of one leaves the other's
 * part alone.
 */
import { defineSlice } from '@/core/store';
import * as actions from './actions';
import { CHECKS, type CheckName } from './checks';
import type { LivenessVerification } from './records';

interface CheckState {
  /** What is under way; null when nothing is, absent until the exchange has said it. */
  verification?: LivenessVerification | null;
  isSubmitting: boolean;
  submitError: string | null;
  /** In a row. */
  failedCount: number;
}

interface VerifyWithLdkycState extends Record<CheckName, CheckState> {
  /** Absent until somebody has looked. */
  hasVideoInputDevice?: boolean;
  /** Opens the check on another device. */
  livenessDetectionUrl: string | null;
  livenessDetectionUrlError: string | null;
  changeVerifyMethodSubmiting: boolean;
}

/**
 * Has no verification on purpose: undefined says that nobody has asked yet, null that no check is
 * under way.
 */
const untouched: CheckState = { isSubmitting: false, submitError: null, failedCount: 0 };

/** How far the checks of somebody's face and ID are. */
export const verifyWithLdkyc = defineSlice<VerifyWithLdkycState>({
  key: 'verifyWithLdkyc',
  initial: {
    liveness: untouched,
    idDetection: untouched,
    livenessDetectionUrl: null,
    livenessDetectionUrlError: null,
    changeVerifyMethodSubmiting: false,
  },
  on: on => {
    for (const name of Object.keys(CHECKS) as CheckName[]) {
      const check = CHECKS[name];
      // Copies the state and the part of this one check, so both can start from the same untouched
      // object.
      const change = (state: VerifyWithLdkycState, facts: Partial<CheckState>) => ({
        ...state,
        [name]: { ...state[name], ...facts },
      });
      // Clears the error of the last try, so an old refusal doesn't stand beside a new key.
      on(check.submit, state => change(state, { isSubmitting: true, submitError: null }));
      // The action carries only the key, so the status is filled in here until the next load; an
      // accepted key also ends the row of failures.
      on(check.accepted, (state, identity_access_key) => {
        const verification = { status: 'pending', identity_access_key };
        return change(state, { isSubmitting: false, failedCount: 0, verification });
      });
      // Leaves verification alone: a check that ended in error stays visible with its key beside
      // the new message.
      on(check.refused, (state, submitError) => change(state, { isSubmitting: false, submitError }));
      on(check.loaded, (state, verification) => change(state, { verification }));
      // Whoever can't learn whether a check is under way may begin one.
      on(check.notLoaded, state => change(state, { verification: state[name].verification ?? null }));
      // The server does the counting; its number replaces the old one, nothing is added up here.
      on([check.failureCounted, check.countLoaded], (state, failedCount) => change(state, { failedCount }));
    }
    on(actions.changeVerifyMethod, state => ({ ...state, changeVerifyMethodSubmiting: true }));
    on(actions.changeVerifyMethodEnded, state => ({ ...state, changeVerifyMethodSubmiting: false }));
    on(actions.loadHasVideoInputDeviceSuccess, (state, hasVideoInputDevice) => ({ ...state, hasVideoInputDevice }));
    // Only the error is cleared: a link from an earlier request stays until a new one arrives.
    on(actions.preBuildLivenessDetection, state => ({ ...state, livenessDetectionUrlError: null }));
    on(actions.preBuildLivenessDetectionSuccess, (state, livenessDetectionUrl) => ({ ...state, livenessDetectionUrl }));
    on(actions.preBuildLivenessDetectionError, (state, livenessDetectionUrlError) => ({
      ...state,
      livenessDetectionUrlError,
    }));
  },
  resetAtLogout: true,
});
