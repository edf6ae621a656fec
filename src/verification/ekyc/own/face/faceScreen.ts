import { Dimensions } from 'react-native';
import type { Area } from '@/platform/pictureCameraRecord';

export const ICON_SIZE = 20;
export const PREVIEW_MARGIN_TOP = 48;
const MARGIN_SIDE = 28;

/** How the face screen divides a window of this width. */
export function faceScreenOf(width: number) {
  const PREVIEW_SIZE = width - 2 * MARGIN_SIDE;
  const HEIGHT_CAMERA = PREVIEW_MARGIN_TOP + PREVIEW_SIZE + PREVIEW_MARGIN_TOP + ICON_SIZE;
  const camera: Area = { x: 0, y: 0, width, height: HEIGHT_CAMERA };
  /** Where the face belongs. */
  const frame: Area = { x: MARGIN_SIDE, y: PREVIEW_MARGIN_TOP, width: PREVIEW_SIZE, height: PREVIEW_SIZE };
  return { PREVIEW_SIZE, HEIGHT_CAMERA, camera, frame };
}

// A phone that lies on its side now will be held upright for the picture.
const { width, height } = Dimensions.get('window');
export const faceScreen = faceScreenOf(Math.min(width, height));
