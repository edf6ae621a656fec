import { Dimensions } from 'react-native';
import type { Area } from '@/platform/pictureCameraRecord';
import { BAND } from '../useFlowSize';

export const ICON_SIZE = 20;
export const PREVIEW_MARGIN_TOP = 48;
const MARGIN_SIDE = 28;
/** What to do, why, and the button for it. */
const ROOM_BELOW = 200;

/** How the face screen divides a window. On a short phone the preview gives way: the words and the button must fit. */
export function faceScreenOf(width: number, height: number) {
  const AROUND = PREVIEW_MARGIN_TOP + PREVIEW_MARGIN_TOP + ICON_SIZE;
  const PREVIEW_SIZE = Math.min(width - 2 * MARGIN_SIDE, height - BAND - AROUND - ROOM_BELOW);
  const HEIGHT_CAMERA = PREVIEW_SIZE + AROUND;
  const camera: Area = { x: 0, y: 0, width, height: HEIGHT_CAMERA };
  /** Where the face belongs. */
  const frame: Area = {
    x: (width - PREVIEW_SIZE) / 2,
    y: PREVIEW_MARGIN_TOP,
    width: PREVIEW_SIZE,
    height: PREVIEW_SIZE,
  };
  return { PREVIEW_SIZE, HEIGHT_CAMERA, camera, frame };
}

// A phone that lies on its side now will be held upright for the picture.
const { width, height } = Dimensions.get('window');
export const faceScreen = faceScreenOf(Math.min(width, height), Math.max(width, height));
