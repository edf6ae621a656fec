/*
 * Shows the camera in a video element and copies its current frame to a canvas five times a
 * second, where jsQR looks for a code. The component's effect hands its video to watch, and the
 * stop function that watch returns is the effect's cleanup. A text reaches onScan when it differs
 * from the one told before it.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CodeScannerProps } from './codeScannerRecord';

const LOOK_EVERY_MS = 200;

/** Opens the camera into the video and looks for codes until the returned function is called. */
function watch(video: HTMLVideoElement, tell: (text: string) => void, fail: (error: Error) => void) {
  let camera: MediaStream | undefined;
  let timer: ReturnType<typeof setInterval> | undefined;
  let isOver = false;
  const stop = () => {
    isOver = true;
    clearInterval(timer);
    for (const track of camera?.getTracks() ?? []) track.stop();
  };

  const start = async () => {
    const [{ default: readCode }, stream] = await Promise.all([
      import('jsqr'),
      navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } }),
    ]);
    camera = stream;
    // The user may leave while the browser still asks for permission. The first stop then found no
    // camera to end, so it runs again now that there is one.
    if (isOver) return stop();
    video.srcObject = stream;
    await video.play();
    const canvas = document.createElement('canvas');
    const picture = canvas.getContext('2d', { willReadFrequently: true });
    timer = setInterval(() => {
      // videoWidth is 0 until the video's size is known, and getImageData throws for a width of 0.
      if (!picture || !video.videoWidth) return;
      canvas.width = video.videoWidth;
      canvas.height = video.videoHeight;
      picture.drawImage(video, 0, 0);
      const { data, width, height } = picture.getImageData(0, 0, canvas.width, canvas.height);
      const code = readCode(data, width, height);
      if (code?.data) tell(code.data);
    }, LOOK_EVERY_MS);
  };
  start().catch(error => {
    if (!isOver) fail(error);
    stop();
  });
  return stop;
}

/** What the camera sees, looked through for QR codes. The browser asks for its permission. */
export function CodeScanner({ onScan, onFail, isActive = true, style }: CodeScannerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const last = useRef('');
  // The effect runs again for isActive alone. Through this ref a new onScan reaches the running
  // camera without opening it anew.
  const handlers = useRef({ onScan, onFail });
  handlers.current = { onScan, onFail };
  useEffect(() => {
    if (!isActive || !video.current) return;
    const tell = (text: string) => {
      if (text === last.current) return;
      last.current = text;
      handlers.current.onScan(text);
    };
    return watch(video.current, tell, error => handlers.current.onFail?.(error));
  }, [isActive]);

  if (!isActive) return null;
  return (
    <View style={[styles.camera, style]}>
      <video ref={video} muted playsInline style={{ width: '100%', height: '100%', objectFit: 'cover' }} />
    </View>
  );
}

const styles = StyleSheet.create({ camera: { flex: 1, overflow: 'hidden', backgroundColor: '#000000' } });
