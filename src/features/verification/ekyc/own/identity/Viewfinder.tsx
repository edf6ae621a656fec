/*
 * Lays the darkened overlay, the words and a shutter button over the back camera, and hands the
 * picture to `onTaken`. One `size` feeds both the overlay and the area given to `takePicture`, so
 * the part cut out is the part framed on the screen. While the phone isn't upright,
 * `WrongOrientation` is drawn last, over the rest.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { PictureCamera } from '@/platform/PictureCamera';
import type { PictureCameraHandle, TakenPicture } from '@/platform/pictureCameraRecord';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { FlowFrame } from '../FlowFrame';
import { WrongOrientation } from '../face/WrongOrientation';
import { useFlowSize } from '../useFlowSize';
import { useIsUpright } from '../useIsUpright';
import { captureFrame, EkycCaptureOverlay } from './EkycCaptureOverlay';

interface Props {
  /** What belongs in the frame. */
  description: string;
  side: string;
  onTaken(picture: TakenPicture): void;
  onFail(): void;
}

/** Looks at a document, and takes a picture of what is in the frame. */
export function Viewfinder({ description, side, onTaken, onFail }: Props) {
  const camera = useRef<PictureCameraHandle>(null);
  const size = useFlowSize();
  const isUpright = useIsUpright();
  const [isReady, setReady] = useState(false);
  const take = async () => {
    // Comes before the wait, so that a second press can't ask for another picture while the first
    // is being taken. Only `onReady` enables the button again.
    setReady(false);
    // A width of 360 asks for the area at x 15, y 75, 330 wide and about 232 high.
    await camera.current?.takePicture(captureFrame(size.width)).then(onTaken, onFail);
  };
  return (
    <FlowFrame color="black">
      <PictureCamera ref={camera} facing="back" onReady={() => setReady(true)} onFail={onFail} />
      <EkycCaptureOverlay {...size} />
      <View style={styles.words}>
        <VText align="center" color="white">
          {description}
        </VText>
        <VText type="h5" heading={2} align="center" color="white">
          {side}
        </VText>
      </View>
      <View style={styles.below}>
        <VText align="center" color="white">
          {translate('ekyc_capture_help')}
        </VText>
        <Pressable
          role="button"
          aria-label={translate('document_take_image')}
          disabled={!isReady}
          onPress={() => void take()}
          style={[styles.button, !isReady && styles.waiting]}
        >
          <View style={styles.disc} />
        </Pressable>
      </View>
      {!isUpright && <WrongOrientation />}
    </FlowFrame>
  );
}

/**
 * The button's 64 less a border of 2 and a padding of 4 on both sides leaves a disc of 52.
 */
const styles = StyleSheet.create({
  words: { position: 'absolute', top: 12, left: 16, right: 16 },
  below: { position: 'absolute', bottom: 32, left: 16, right: 16, alignItems: 'center', gap: 24 },
  button: { width: 64, height: 64, padding: 4, borderWidth: 2, borderRadius: 32, borderColor: COLORS.white },
  disc: { flex: 1, borderRadius: 32, backgroundColor: COLORS.white },
  waiting: { opacity: 0.4 },
});
