/*
 * Switches between taking the face pictures and showing what becomes of them. FaceChallenge passes
 * its frames to useSendFace, and once that holds some, or the store has a photo, FaceResult takes
 * the camera's place. Retaking forgets the frames, which brings the camera back. Handing in goes
 * up to the host with the name of the step.
 */
import { useSelector } from 'react-redux';
import { verifyWithEKyc } from '../../slice';
import { CameraAccess } from '../CameraAccess';
import { EKYC_STEP_DEFINITIONS } from '../steps';
import { type Tracked, withTrackingConversion } from '../withTrackingConversion';
import { FaceChallenge } from './FaceChallenge';
import { FaceResult } from './FaceResult';
import { useSendFace } from './useSendFace';

interface Props {
  isSending: boolean;
  /** Hands in the pictures. */
  onContinue(value: string): void;
}

/**
 * One name for sending, for finding the document in the store and for handing in; they have to
 * agree.
 */
const type = EKYC_STEP_DEFINITIONS.liveness;

function FaceStep({ isSending, onContinue, trackActionOnPage }: Props & Tracked) {
  const { documents } = useSelector(verifyWithEKyc.select);
  const face = useSendFace(type);
  // A photo that is already in the store counts too, so somebody who comes back to this step can
  // hand in without using the camera again.
  const hasArrived = documents.some(({ value, attachments }) => value === type && attachments?.liveness?.photoUrl);
  if (hasArrived || face.hasFrames)
    return (
      <FaceResult
        {...face}
        hasArrived={hasArrived}
        isHandingIn={isSending}
        onContinue={() => onContinue(type)}
        onRetake={() => {
          trackActionOnPage('retake');
          face.forget();
        }}
      />
    );
  return (
    <CameraAccess>
      {onFail => (
        <FaceChallenge
          onFail={onFail}
          onRecorded={frames => {
            trackActionOnPage('recorded');
            void face.take(frames);
          }}
        />
      )}
    </CameraAccess>
  );
}

/** Shows that somebody is there, and that the document is theirs. */
export const EkycFaceStep = withTrackingConversion(FaceStep);
