import type { Area, Face } from '@/platform/pictureCameraRecord';
import { faceScreen } from './faceScreen';

export type ChallengeState =
  | 'NO_FACE'
  | 'MORE_FACE'
  /** Cut off by the edge of what the camera sees. */
  | 'FACE_NOT_CAMERA'
  | 'FACE_DETECTED'
  | 'RECORDING'
  | 'FACE_NOT_FRAME';

interface Seen {
  faces: Face[];
  /** A face was found before, and pictures are being taken. */
  detectedFace: boolean;
}

/** A detector draws its box around hair and ears too: that much of it may hang over. */
const OVERHANG = 25;

function holds(region: Area, { bounds: { origin, size } }: Face) {
  return (
    origin.x + OVERHANG >= region.x &&
    origin.y + OVERHANG >= region.y &&
    origin.x + size.width - OVERHANG <= region.x + region.width &&
    origin.y + size.height - OVERHANG <= region.y + region.height
  );
}

/** What the faces in front of the camera mean for the check. */
export function challengeLiveness({ faces, detectedFace }: Seen): ChallengeState {
  const [face, ...others] = faces;
  if (!face) return 'NO_FACE';
  if (others.length > 0) return 'MORE_FACE';
  if (!holds(faceScreen.camera, face)) return 'FACE_NOT_CAMERA';
  if (!detectedFace) return 'FACE_DETECTED';
  return holds(faceScreen.frame, face) ? 'RECORDING' : 'FACE_NOT_FRAME';
}
