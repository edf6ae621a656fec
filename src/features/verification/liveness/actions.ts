import { action } from '@/core/store/action';
import type { LivenessDetectionFeedback, LivenessVerification } from './records';

const type = (name: string) => `vantorix/account/verify/verify-with-ldkyc/${name}`;

/** Hands in what the liveness service gave for a face that it has seen. */
export const submitIdentityKey = action<string>(type('SUBMIT_IDENTITY_KEY'));
/** The payload is the key that was taken. */
export const submitIdentityKeySuccess = action<string>(type('SUBMIT_IDENTITY_KEY_SUCCESS'));
export const submitIdentityKeyError = action<string>(type('SUBMIT_IDENTITY_KEY_ERROR'));
export const fetchCurrentLivenessVerification = action(type('FETCH_CURRENT_LIVENESS_VERIFICATION'));
export const fetchCurrentLivenessVerificationSuccess = action<LivenessVerification | null>(
  type('FETCH_CURRENT_LIVENESS_VERIFICATION_SUCCESS'),
);
export const fetchCurrentLivenessVerificationError = action(type('FETCH_CURRENT_LIVENESS_VERIFICATION_ERROR'));
export const increaseFailCount = action(type('INCREASE_FAIL_COUNT'));
export const increaseFailCountSuccess = action<number>(type('INCREASE_FAIL_COUNT_SUCCESS'));
export const fetchCurrentUserContinuousFailedCount = action(type('FETCH_CURRENT_USER_CONTINUOUS_FAILED_COUNT'));
export const fetchCurrentUserContinuousFailedCountSuccess = action<number>(
  type('FETCH_CURRENT_USER_CONTINUOUS_FAILED_COUNT_SUCCESS'),
);

/** The same for an ID that was held into the camera. */
export const submitIdDetectionIdentityKey = action<string>(type('SUBMIT_ID_DETECTION_IDENTITY_KEY'));
export const submitIdDetectionIdentityKeySuccess = action<string>(type('SUBMIT_ID_DETECTION_IDENTITY_KEY_SUCCESS'));
export const submitIdDetectionIdentityKeyError = action<string>(type('SUBMIT_ID_DETECTION_IDENTITY_KEY_ERROR'));
export const fetchCurrentIdVerification = action(type('FETCH_CURRENT_ID_VERIFICATION'));
export const fetchCurrentIdVerificationSuccess = action<LivenessVerification | null>(
  type('FETCH_CURRENT_ID_VERIFICATION_SUCCESS'),
);
export const fetchCurrentIdVerificationError = action(type('FETCH_CURRENT_ID_VERIFICATION_ERROR'));
export const increaseIdDetectionFailCount = action(type('INCREASE_ID_DETECTION_FAIL_COUNT'));
export const increaseIdDetectionFailCountSuccess = action<number>(type('INCREASE_ID_DETECTION_FAIL_COUNT_SUCCESS'));
export const fetchIdDetectionFailedCount = action(type('FETCH_ID_DETECTION_FAILED_COUNT'));
export const fetchIdDetectionFailedCountSuccess = action<number>(type('FETCH_ID_DETECTION_FAILED_COUNT_SUCCESS'));

/** Whoever can't get through the check proves who they are in another way. */
export const changeVerifyMethod = action(type('CHANGE_VERIFY_METHOD'));
/** They do now, or it failed. */
export const changeVerifyMethodEnded = action(type('CHANGE_VERIFY_METHOD_ENDED'));
export const submitLivenessDetectionFeedback = action<LivenessDetectionFeedback>(
  type('SUBMIT_LIVENESS_DETECTION_FEEDBACK'),
);

/** Looks whether this device can film. */
export const loadHasVideoInputDevice = action(type('LOAD_HAS_VIDEO_INPUT_DEVICE'));
export const loadHasVideoInputDeviceSuccess = action<boolean>(type('LOAD_HAS_VIDEO_INPUT_DEVICE_SUCCESS'));
/** Asks for the link that opens the check on another device. */
export const preBuildLivenessDetection = action(type('PRE_BUILD_LIVENESS_DETECTION'));
export const preBuildLivenessDetectionSuccess = action<string>(type('PRE_BUILD_LIVENESS_DETECTION_SUCCESS'));
export const preBuildLivenessDetectionError = action<string>(type('PRE_BUILD_LIVENESS_DETECTION_ERROR'));
