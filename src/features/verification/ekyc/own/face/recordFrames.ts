import { forgetFile } from '@/platform/filePicker';
import type { PictureCameraHandle, TakenPicture } from '@/platform/pictureCameraRecord';

/** One a second: together they show that somebody is alive. */
export const FRAMES = 3;

/** Takes the pictures of a face. The returned function ends it; then none of them is kept. */
export function recordFrames(
  camera: PictureCameraHandle,
  onRecorded: (frames: TakenPicture[]) => void,
  onFail: (error: unknown) => void,
) {
  const frames: TakenPicture[] = [];
  let isOver = false;
  let timer = setTimeout(take, 1000);

  async function take() {
    try {
      const frame = await camera.takePicture();
      if (isOver) return forgetFile(frame);
      frames.push(frame);
      if (frames.length < FRAMES) timer = setTimeout(take, 1000);
      else {
        isOver = true;
        onRecorded(frames);
      }
    } catch (error) {
      if (!isOver) onFail(error);
    }
  }
  return () => {
    if (isOver) return; // they belong to whoever asked for them
    isOver = true;
    clearTimeout(timer);
    frames.forEach(forgetFile);
  };
}
