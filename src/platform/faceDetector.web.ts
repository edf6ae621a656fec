import type { Area } from './pictureCameraRecord';
import { settings } from './settings';

type Look = (video: HTMLVideoElement) => Promise<Area[]>;

/** Only some browsers have one, and some of those cannot use it on every device. */
declare const FaceDetector: new () => { detect(video: HTMLVideoElement): Promise<{ boundingBox: DOMRectReadOnly }[]> };

const LOOK_EVERY_MS = 250;

function makeDetector(): Look | undefined {
  if (!('FaceDetector' in window)) return settings.PLAYED_FACE_DETECTOR ? playDetector() : undefined;
  const detector = new FaceDetector();
  return async video => (await detector.detect(video)).map(face => face.boundingBox);
}

/** Sees nobody at first, and then a face in the middle. */
function playDetector(): Look {
  const start = Date.now();
  return async ({ videoWidth, videoHeight }) => {
    if (Date.now() - start < 1000) return [];
    const side = Math.min(videoWidth, videoHeight) / 3;
    return [{ x: (videoWidth - side) / 2, y: (videoHeight - side) / 2, width: side, height: side }];
  };
}

/**
 * Tells again and again where in the film faces are, until the returned function is called. Nothing is returned where
 * none can be found.
 */
export async function findFaces(video: HTMLVideoElement, tell: (faces: Area[]) => void) {
  const look = makeDetector();
  if (!look) return;
  try {
    await look(video);
  } catch {
    return; // the browser has the name, and the device has no detector behind it
  }
  let timer = setTimeout(next, LOOK_EVERY_MS);
  let isOver = false;
  async function next() {
    const faces = await look?.(video).catch(() => []);
    if (isOver) return;
    tell(faces ?? []);
    timer = setTimeout(next, LOOK_EVERY_MS);
  }
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}
