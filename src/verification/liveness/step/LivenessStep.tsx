/*
 * Picks one view from the stored state of the check, testing in a fixed order where the first
 * match wins: the standing of a check, too many failures, no camera, a spinner, and last the page
 * that starts a try. A hook loads that state on mount and loads part of it again when the user's
 * data changes. The start page hands back a key or a failure, which is dispatched.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectLastUpdated, useCurrentUser } from '@/core/session';
import { Spin } from '@/ui/kit/Spin';
import { VerificationPage } from '../../VerificationPage';
import {
  fetchCurrentLivenessVerification,
  fetchCurrentUserContinuousFailedCount,
  increaseFailCount,
  loadHasVideoInputDevice,
  submitIdentityKey,
} from '../actions';
import { MOST_FAILURES } from '../checks';
import { verifyWithLdkyc } from '../slice';
import { FaceCheckPage } from './FaceCheckPage';
import { LivenessDetectionSharableLink } from './LivenessDetectionSharableLink';
import { LivenessTooManyFailuresView } from './LivenessTooManyFailuresView';
import { LivenessUnsupportedMediaView } from './LivenessUnsupportedMediaView';
import { LivenessVerificationStatusView } from './LivenessVerificationStatusView';

export interface LivenessStepProps {
  title: string;
  onBack?(): void;
}

/** The step in which somebody shows that they are there in person, with all that can come in its way. */
export function LivenessStep(page: LivenessStepProps) {
  useStanding();
  const dispatch = useDispatch();
  const user = useCurrentUser();
  const { liveness, hasVideoInputDevice } = useSelector(verifyWithLdkyc.select);
  const { verification, isSubmitting, submitError, failedCount } = liveness;
  // An errored verification falls through, so that another try can be started below with the old
  // result shown as `lastTry`. While a key is being submitted the status view stands in its place.
  if (isSubmitting || (verification && verification.status !== 'error'))
    return (
      <VerificationPage {...page}>
        <LivenessVerificationStatusView verification={verification} />
      </VerificationPage>
    );
  // Tested after the status, so that a verification without an error is still shown to somebody
  // whose count has reached the limit.
  if (failedCount >= MOST_FAILURES)
    return (
      <VerificationPage {...page}>
        <LivenessTooManyFailuresView />
      </VerificationPage>
    );
  // Only a plain `false` counts as no camera; `undefined` means that the answer has not come yet
  // and leads to the spinner.
  if (hasVideoInputDevice === false)
    return (
      <VerificationPage {...page}>
        <LivenessUnsupportedMediaView />
      </VerificationPage>
    );
  // `undefined` is a verification not loaded yet, while `null` passes as none at all and simply
  // leaves out `lastTry`.
  if (!user || verification === undefined || hasVideoInputDevice === undefined) return <Spin size="large" />;
  return (
    <FaceCheckPage
      {...page}
      currentUser={user}
      lastTry={verification && <LivenessVerificationStatusView verification={verification} />}
      error={submitError}
      onSuccess={key => dispatch(submitIdentityKey(key))}
      onFail={() => dispatch(increaseFailCount())}
    >
      <LivenessDetectionSharableLink />
    </FaceCheckPage>
  );
}

/** Learns how the check stands, and whether this device can film. */
function useStanding() {
  const dispatch = useDispatch();
  // The check may go on and end on another device: news of the user can be news of it.
  const lastUpdated = useSelector(selectLastUpdated);
  useEffect(() => {
    dispatch(fetchCurrentLivenessVerification());
    dispatch(fetchCurrentUserContinuousFailedCount());
  }, [lastUpdated, dispatch]);
  // `void` keeps the result of the dispatch from React, which would take a returned value for a
  // cleanup function.
  useEffect(() => void dispatch(loadHasVideoInputDevice()), [dispatch]);
}
