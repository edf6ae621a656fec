/*
 * Lets a face check that began elsewhere be finished on this device, with the token from the route
 * as its only handle. The token loads the challenge into the store, and a chain of early returns
 * then settles what to show; their order matters, as each one relies on the earlier cases being
 * out of the way. Only when all are passed does the camera page appear, and its outcome is
 * dispatched together with the token.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { Spin } from '@/ui/kit/Spin';
import { LoadFailed } from '@/ui/shared';
import { isStillNeeded } from '../../neededDocuments';
import { VerificationPage } from '../../VerificationPage';
import { MOST_FAILURES } from '../checks';
import { FaceCheckPage } from '../step/FaceCheckPage';
import { useHasCamera } from '../useHasCamera';
import { failChallenge, fetchResultVerify, verifyChallenge } from './actions';
import { LivenessResultWaiting } from './LivenessResultWaiting';
import { verifyLiveness } from './slice';

/** Opened by a link or its QR code: somebody goes on here with the check of their face that began on another device. */
export function LivenessChallengePage({ match }: Pick<PageProps, 'match'>) {
  const token: string = match.params.token;
  const dispatch = useDispatch();
  // The void makes this return undefined, as React would take any other return value of an effect
  // for its cleanup.
  const load = () => void dispatch(fetchResultVerify(token));
  useEffect(load, [token]);
  const hasCamera = useHasCamera();
  const challenge = useSelector(verifyLiveness.select);
  const { user, userDocument, resultVerify, failedCount, errorMessages } = challenge;

  const title = translate('verify_liveness_detection_face_header');
  // The store may still hold the challenge of an earlier token, which must not be shown for this
  // one. hasCamera is undefined until the device has been looked at, so it is waited for here and
  // not taken for "no camera".
  if (challenge.token !== token || !user || hasCamera === undefined)
    return (
      <VerificationPage title={title}>
        {errorMessages.length > 0 ? <LoadFailed message={errorMessages.join(' ')} onReload={load} /> : <Spin />}
      </VerificationPage>
    );
  // A result with status 'error' falls through, so that the user can try again; any other result
  // is only shown.
  if (resultVerify && resultVerify.status !== 'error')
    return (
      <VerificationPage title={title}>
        <LivenessResultWaiting verification={resultVerify} challengeToken={token} />
      </VerificationPage>
    );
  const standing = userDocument?.document_statuses?.liveness_detection_face;
  // No device goes on from there.
  if (standing === 'permanently_rejected')
    return (
      <VerificationPage title={translate('document_rejected')} description={translate('kyc_rejected_description')} />
    );
  if (!isStillNeeded(standing))
    return <VerificationPage title={translate('liveness_done_here')} description={translate('liveness_go_back')} />;
  // Reaching MOST_FAILURES already ends it: with a limit of 3, the third failure would close the
  // page to further tries.
  if (failedCount >= MOST_FAILURES)
    return (
      <VerificationPage title={translate('ekyc_too_many_failed_message')} description={translate('liveness_go_back')} />
    );
  // Undefined was dealt with above, so this means that there is surely no camera.
  if (!hasCamera)
    return <VerificationPage title={title} description={translate('liveness_verification_not_supported_media')} />;
  // Here resultVerify is either absent or an 'error', so lastTry shows a failed try or nothing. A
  // fresh error message goes before the reason noted in the user's documents.
  return (
    <FaceCheckPage
      title={title}
      currentUser={user}
      lastTry={resultVerify && <LivenessResultWaiting verification={resultVerify} challengeToken={token} />}
      error={errorMessages[0] ?? userDocument?.document_reasons?.liveness_detection_face}
      onSuccess={identityAccessKey => dispatch(verifyChallenge({ token, identityAccessKey }))}
      onFail={() => dispatch(failChallenge(token))}
    />
  );
}
