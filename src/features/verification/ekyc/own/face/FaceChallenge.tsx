/*
 * Joins the front camera to useFaceChallenge and turns the state it reports into words and
 * buttons. The camera sends its faces and its readiness to the hook; the hook takes pictures
 * through the camera's ref and gives them to onRecorded. Failures of either go to onFail.
 * Recording can also be started by hand, and then the start button is shown until it runs.
 */
import { useRef } from 'react';
import { translate } from '@/i18n';
import { PictureCamera } from '@/platform/PictureCamera';
import type { PictureCameraHandle, TakenPicture } from '@/platform/pictureCameraRecord';
import { isTestEnv } from '@/platform/target';
import { Button } from '@/ui/kit/Button';
import { useIsUpright } from '../useIsUpright';
import type { ChallengeState } from './challengeLiveness';
import { FaceView } from './FaceView';
import { FRAMES } from './recordFrames';
import { TestButton } from './TestButton';
import { TimerBox } from './TimerBox';
import { useFaceChallenge } from './useFaceChallenge';
import { WrongOrientation } from './WrongOrientation';

interface Props {
  onRecorded(frames: TakenPicture[]): void;
  onFail(): void;
}

/**
 * The satisfies clause makes a new ChallengeState a type error until it has a prompt here.
 */
const PROMPTS = {
  NO_FACE: 'ekyc_face_missing',
  MORE_FACE: 'ekyc_face_not_alone',
  FACE_NOT_CAMERA: 'ekyc_face_cut_off',
  FACE_DETECTED: 'ekyc_face_found',
  RECORDING: 'ekyc_face_recording',
  FACE_NOT_FRAME: 'ekyc_face_outside',
} as const satisfies Record<ChallengeState, string>;

/** Watches for a face, says how to hold it, and takes its pictures. */
export function FaceChallenge({ onRecorded, onFail }: Props) {
  const camera = useRef<PictureCameraHandle>(null);
  const isUpright = useIsUpright();
  // The hook is paused for as long as the phone isn't upright.
  const { state, isRecording, isByHand, start, onReady, onFaces } = useFaceChallenge({
    camera,
    isPaused: !isUpright,
    onRecorded,
    onFail,
  });
  // While recording by hand there is neither button nor description, just the prompt and the
  // countdown.
  const waitsForStart = isByHand && !isRecording;
  // The warning lies over the view instead of replacing it, so the camera stays mounted while the
  // phone is turned. The test button is left out by hand, where the start button calls the same
  // start. TimerBox takes FRAMES as seconds, so it keeps step with the pictures at one a second.
  return (
    <>
      <FaceView
        camera={<PictureCamera ref={camera} facing="front" onReady={onReady} onFaces={onFaces} onFail={onFail} />}
        prompt={translate(PROMPTS[state])}
        description={waitsForStart ? translate('ekyc_face_by_hand') : isByHand ? undefined : translate('ekyc_face_why')}
        footer={waitsForStart && <Button fullWidth title={translate('ekyc_face_start')} onPress={start} />}
      >
        {isRecording && <TimerBox duration={FRAMES} />}
        {isTestEnv && !isByHand && <TestButton onPress={start} />}
      </FaceView>
      {!isUpright && <WrongOrientation />}
    </>
  );
}
