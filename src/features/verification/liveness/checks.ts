import * as actions from './actions';

/** The checks that an outside service makes. Both go the same way, each by requests and actions of its own. */
export const CHECKS = {
  liveness: {
    path: '/api/v1/liveness_verifications',
    submit: actions.submitIdentityKey,
    accepted: actions.submitIdentityKeySuccess,
    refused: actions.submitIdentityKeyError,
    load: actions.fetchCurrentLivenessVerification,
    loaded: actions.fetchCurrentLivenessVerificationSuccess,
    notLoaded: actions.fetchCurrentLivenessVerificationError,
    countFailure: actions.increaseFailCount,
    failureCounted: actions.increaseFailCountSuccess,
    loadCount: actions.fetchCurrentUserContinuousFailedCount,
    countLoaded: actions.fetchCurrentUserContinuousFailedCountSuccess,
  },
  idDetection: {
    path: '/api/v1/id_verifications',
    submit: actions.submitIdDetectionIdentityKey,
    accepted: actions.submitIdDetectionIdentityKeySuccess,
    refused: actions.submitIdDetectionIdentityKeyError,
    load: actions.fetchCurrentIdVerification,
    loaded: actions.fetchCurrentIdVerificationSuccess,
    notLoaded: actions.fetchCurrentIdVerificationError,
    countFailure: actions.increaseIdDetectionFailCount,
    failureCounted: actions.increaseIdDetectionFailCountSuccess,
    loadCount: actions.fetchIdDetectionFailedCount,
    countLoaded: actions.fetchIdDetectionFailedCountSuccess,
  },
};
export type CheckName = keyof typeof CHECKS;
export type Check = (typeof CHECKS)[CheckName];

/** So many tries in a row have failed: another way is offered. */
export const MOST_FAILURES = 3;
