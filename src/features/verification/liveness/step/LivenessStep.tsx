/*
 * Decides which view of the face check somebody sees. The state comes from useOutsideCheck, and
 * the early returns sort it in a fixed order: a running check, too many failures, no camera, not
 * known yet. What is left is the page that opens a check, whose outcome is dispatched as an
 * identity key or as one more failure.
 */
import type { ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import { Spin } from '@/ui/kit/Spin';
import ContactSupport from '../../contact-support';
import { VerificationPage } from '../../VerificationPage';
import { increaseFailCount, submitIdentityKey } from '../actions';
import { useOutsideCheck } from '../useOutsideCheck';
import { FaceCheckPage } from './FaceCheckPage';
import { LivenessDetectionSharableLink } from './LivenessDetectionSharableLink';
import { LivenessTooManyFailuresView } from './LivenessTooManyFailuresView';
import { LivenessUnsupportedMediaView } from './LivenessUnsupportedMediaView';
import { LivenessVerificationStatusView } from './LivenessVerificationStatusView';

interface LivenessStepProps {
  title: string;
  onBack?(): void;
}

/** The step in which somebody shows that they are there in person, with all that can come in its way. */
export function LivenessStep(step: LivenessStepProps) {
  const dispatch = useDispatch();
  const user = useCurrentUser();
  const { verification, isWaiting, isStuck, submitError, hasCamera } = useOutsideCheck('liveness');
  const page = (view: ReactNode, help?: ReactNode) => (
    <VerificationPage {...step} help={help}>
      {view}
    </VerificationPage>
  );

  // Comes before the limit on failures, so a check that is being handed in or awaits its result is
  // shown even when the count is already full.
  if (isWaiting) return page(<LivenessVerificationStatusView verification={verification} />);
  if (isStuck) return page(<LivenessTooManyFailuresView />, <ContactSupport />);
  if (hasCamera === false) return page(<LivenessUnsupportedMediaView />, <ContactSupport />);
  // Undefined means not loaded yet, while null passes as "no try so far". A verification that gets
  // beyond this line has the status 'error', since isWaiting has caught the others.
  if (!user || verification === undefined || hasCamera === undefined) return page(<Spin size="large" />);
  return (
    <FaceCheckPage
      {...step}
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
