import { type RefObject, useEffect, useRef, useState } from 'react';
import type { Face, PictureCameraHandle, TakenPicture } from '@/platform/pictureCameraRecord';
import { type ChallengeState, challengeLiveness } from './challengeLiveness';
import { recordFrames } from './recordFrames';

interface Challenge {
  camera: RefObject<PictureCameraHandle | null>;
  /** The phone lies on its side, or something else is in the way. */
  isPaused: boolean;
  onRecorded(frames: TakenPicture[]): void;
  onFail(error: unknown): void;
}

/** Long enough to be somebody who wants this, and not somebody who passes by. */
const SETTLED_MS = 1000;
/** A detector loses a face now and then, and has it again at once. */
const MOST_MISSED = 1;

/** Waits for a face, and takes pictures for as long as it stays in the frame. Whoever moves away begins anew. */
export function useFaceChallenge({ camera, isPaused, onRecorded, onFail }: Challenge) {
  const [findsFaces, setFindsFaces] = useState<boolean>();
  const [state, setState] = useState<ChallengeState>('NO_FACE');
  const [detectedFace, setDetectedFace] = useState(false);
  const missed = useRef(0);

  useEffect(() => {
    if (state !== 'FACE_DETECTED') return;
    const timer = setTimeout(() => setDetectedFace(true), SETTLED_MS);
    return () => clearTimeout(timer);
  }, [state]);

  const isRecording = state === 'RECORDING' && !isPaused;
  useEffect(() => {
    if (isRecording && camera.current) return recordFrames(camera.current, onRecorded, onFail);
  }, [isRecording]);

  return {
    state,
    isRecording,
    /** Nothing on this device finds a face: whoever holds it says when theirs is in the frame. */
    isByHand: findsFaces === false,
    start: () => setState('RECORDING'),
    onReady: setFindsFaces,
    onFaces(faces: Face[]) {
      const next = challengeLiveness({ faces, detectedFace });
      missed.current = next === 'RECORDING' ? 0 : missed.current + 1;
      if (state !== 'RECORDING' || missed.current > MOST_MISSED) setState(next);
    },
  };
}
