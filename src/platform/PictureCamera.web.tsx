/*
 * Shows the camera in a video element and makes JPEG pictures from its current frame. An effect
 * opens the camera for the given facing; once the video plays, ready starts the search for faces
 * if onFaces is there, then tells onReady whether it runs. takePicture goes from the ref straight
 * to take, which reads the same video. When facing changes or the component goes, the cleanup ends
 * both the search and the camera.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { pictureArea, seenArea } from './coveredArea';
import { findFaces } from './faceDetector.web';
import { type Area, LONGEST_SIDE, type PictureCameraProps, type TakenPicture } from './pictureCameraRecord';

/** Opens the camera into the video until the returned function is called. */
function open(
  video: HTMLVideoElement,
  facing: PictureCameraProps['facing'],
  ready: () => void,
  fail: (e: Error) => void,
) {
  let camera: MediaStream | undefined;
  let isOver = false;
  const stop = () => {
    isOver = true;
    for (const track of camera?.getTracks() ?? []) track.stop();
  };
  const start = async () => {
    camera = await navigator.mediaDevices.getUserMedia({
      video: { facingMode: facing === 'front' ? 'user' : 'environment', width: { ideal: 1920 } },
    });
    // If the component went while permission was being asked, stop had no tracks to end yet. It
    // has to run again, or the camera would stay on.
    if (isOver) return stop();
    // Browsers send this event when the device or the permission is lost, not when our own stop
    // ends the track.
    camera.getVideoTracks()[0]?.addEventListener('ended', () => fail(new Error('The camera was taken away.')));
    video.srcObject = camera;
    await video.play();
    ready();
  };
  start().catch(error => {
    if (!isOver) fail(error);
    stop();
  });
  return stop;
}

const sizeOf = (video: HTMLVideoElement) => ({ width: video.videoWidth, height: video.videoHeight });
const viewOf = (video: HTMLVideoElement) => ({ width: video.clientWidth, height: video.clientHeight });

async function take(video: HTMLVideoElement, area?: Area): Promise<TakenPicture> {
  const seen = area ?? { x: 0, y: 0, ...viewOf(video) };
  const { x, y, width, height } = pictureArea(seen, viewOf(video), sizeOf(video));
  // The 1 keeps small areas from being enlarged. An area twice as long as LONGEST_SIDE gets 0.5,
  // and both sides shrink alike.
  const scale = Math.min(1, LONGEST_SIDE / Math.max(width, height));
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(width * scale);
  canvas.height = Math.round(height * scale);
  canvas.getContext('2d')?.drawImage(video, x, y, width, height, 0, 0, canvas.width, canvas.height);
  const picture = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve, 'image/jpeg', 0.85));
  if (!picture) throw new Error('The camera gave no picture.');
  return { address: URL.createObjectURL(picture) };
}

/** Takes pictures of documents and faces. The browser asks for its permission. */
export function PictureCamera({ ref, facing, style, ...handlers }: PictureCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  // The effect depends on facing alone, so later handlers are read from here and do not open the
  // camera again.
  const latest = useRef(handlers);
  latest.current = handlers;
  useImperativeHandle(ref, () => ({
    takePicture: async area => {
      if (!video.current?.videoWidth) throw new Error('The camera is not open yet.');
      return take(video.current, area);
    },
  }));
  useEffect(() => {
    const shown = video.current;
    if (!shown) return;
    let isOver = false;
    let stopLooking: (() => void) | undefined;
    const tell = (parts: Area[]) =>
      latest.current.onFaces?.(parts.map(part => ({ bounds: boundsOf(seenArea(part, viewOf(shown), sizeOf(shown))) })));
    // With the front camera in a view 300 wide, a face at x 20 and 100 wide is told at 300 - 20 -
    // 100 = 180, where the mirrored video shows it.
    const boundsOf = ({ x, y, width, height }: Area) => ({
      // In a mirror left is right.
      origin: { x: facing === 'front' ? shown.clientWidth - x - width : x, y },
      size: { width, height },
    });
    const ready = async () => {
      if (latest.current.onFaces) stopLooking = await findFaces(shown, tell);
      // findFaces may finish after the cleanup has run. That cleanup had no function to call yet,
      // so the search is ended here and onReady stays silent.
      if (isOver) stopLooking?.();
      else latest.current.onReady?.(Boolean(stopLooking));
    };
    const close = open(shown, facing, ready, error => latest.current.onFail?.(error));
    return () => {
      isOver = true;
      stopLooking?.();
      close();
    };
  }, [facing]);

  return (
    <View style={[styles.camera, style]}>
      <video
        ref={video}
        muted
        playsInline
        style={{
          width: '100%',
          height: '100%',
          objectFit: 'cover',
          transform: facing === 'front' ? 'scaleX(-1)' : undefined,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ camera: { flex: 1, overflow: 'hidden', backgroundColor: '#000000' } });
