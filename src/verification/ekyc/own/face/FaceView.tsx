/*
 * Stacks the face screen: the camera picture at the top, then the frame and corners, and the words
 * and children below. It holds no state; the caller decides through loading, success and prompt
 * what is shown. The polite live region lets screen readers announce a changed prompt without
 * moving the focus.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { useFlowSize } from '../EkycAbsoluteView';
import { CameraFrame } from './CameraFrame';
import { Corners } from './Corners';
import { faceScreen, PREVIEW_MARGIN_TOP } from './faceScreen';

interface Props {
  /** Seen through the round window. */
  camera?: ReactNode;
  loading?: boolean;
  success?: boolean;
  /** What to do, or what has become of it. */
  prompt: string;
  description?: string;
  /** Stands below the words. */
  children?: ReactNode;
}

/**
 * Both sizes are fixed when faceScreen is first loaded, from the window's shorter side. At 375
 * wide, PREVIEW_SIZE is 375 - 56 = 319 and HEIGHT_CAMERA is 48 + 319 + 48 + 20 = 435.
 */
const { PREVIEW_SIZE, HEIGHT_CAMERA } = faceScreen;

/** The face in its round window, and below it what to do. */
export const FaceView = ({ camera, loading = false, success = false, prompt, description, children }: Props) => (
  <View style={[useFlowSize(), styles.screen]}>
    <View style={{ height: HEIGHT_CAMERA }}>{camera}</View>
    <CameraFrame size={PREVIEW_SIZE} top={PREVIEW_MARGIN_TOP} loading={loading} success={success} />
    <Corners />
    <View style={styles.prompt}>
      <View aria-live="polite">
        <VText type="h4" heading={1} align="center">
          {prompt}
        </VText>
      </View>
      {description && (
        <VText align="center" color="text600">
          {description}
        </VText>
      )}
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  screen: { overflow: 'hidden', backgroundColor: COLORS.white },
  prompt: {
    position: 'absolute',
    top: HEIGHT_CAMERA,
    bottom: 0,
    width: '100%',
    paddingHorizontal: 16,
    paddingBottom: 16,
    gap: 12,
    backgroundColor: COLORS.white,
  },
});
