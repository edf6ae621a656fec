/*
 * Checks the measures of the face screen for two sizes of phone, and then the state for each kind
 * of picture, both before a face was found and while recording.
 */
import type { Face } from '@/platform/pictureCameraRecord';
import { challengeLiveness } from './challengeLiveness';
import { faceScreen, faceScreenOf } from './faceScreen';

test('the face takes the width of the phone, as long as the words and the button below it fit', () => {
  // The margins take 28 on each side: 390 - 2 * 28 = 334.
  expect(faceScreenOf(390, 844)).toMatchObject({
    PREVIEW_SIZE: 334,
    HEIGHT_CAMERA: 450,
    frame: { x: 28, y: 48, width: 334, height: 334 },
  });
  const short = faceScreenOf(360, 640);
  // On a short phone the height sets the limit: the camera may take at most 370 of 640.
  expect(short.HEIGHT_CAMERA).toBeLessThanOrEqual(640 - 70 - 200);
  // The middle of the frame is the middle of the phone, 360 / 2.
  expect(short.frame.x + short.PREVIEW_SIZE / 2).toBe(180);
});

const { frame, camera } = faceScreen;
/** A face that fills the frame, and hangs over its edges by so many pixels. */
const face = (over: number, { x, y, width, height } = frame): Face => ({
  bounds: { origin: { x: x - over, y: y - over }, size: { width: width + 2 * over, height: height + 2 * over } },
});

// 25 pixels may hang over, and the limit itself still counts as inside; 26 is one too many. Before
// recording just the camera's area matters, so a face that is too near is still found. One that
// the camera cuts off gives the same answer in both columns, because that is asked first.
test.each([
  ['nobody', [], 'NO_FACE', 'NO_FACE'],
  ['two people', [face(0), face(0)], 'MORE_FACE', 'MORE_FACE'],
  ['a face in the frame, but for its hair', [face(25)], 'FACE_DETECTED', 'RECORDING'],
  ['a face that is too near', [face(26)], 'FACE_DETECTED', 'FACE_NOT_FRAME'],
  ['a face that the camera cuts off', [face(26, camera)], 'FACE_NOT_CAMERA', 'FACE_NOT_CAMERA'],
])('%s', (_, faces, before, whileRecording) => {
  expect(challengeLiveness({ faces, detectedFace: false })).toBe(before);
  expect(challengeLiveness({ faces, detectedFace: true })).toBe(whileRecording);
});
