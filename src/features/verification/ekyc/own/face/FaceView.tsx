import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { FlowFrame } from '../FlowFrame';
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
  /** What can be done now, in its usual place at the lower edge. */
  footer?: ReactNode;
  /** Stands below the words. */
  children?: ReactNode;
}

const { PREVIEW_SIZE, HEIGHT_CAMERA } = faceScreen;

/** The face in its round window, and below it what to do. */
export const FaceView = ({
  camera,
  loading = false,
  success = false,
  prompt,
  description,
  footer,
  children,
}: Props) => (
  <FlowFrame color="white">
    <View style={{ height: HEIGHT_CAMERA }}>{camera}</View>
    <CameraFrame size={PREVIEW_SIZE} top={PREVIEW_MARGIN_TOP} loading={loading} success={success} />
    <Corners />
    <View style={styles.prompt}>
      <View aria-live="polite">
        <VText type="h4" heading={2} align="center">
          {prompt}
        </VText>
      </View>
      {description && (
        <VText align="center" color="text600">
          {description}
        </VText>
      )}
      {children}
      {footer && <View style={styles.footer}>{footer}</View>}
    </View>
  </FlowFrame>
);

const styles = StyleSheet.create({
  footer: { marginTop: 'auto', gap: 8 },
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
