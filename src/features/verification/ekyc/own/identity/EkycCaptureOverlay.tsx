import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/platform/Drawing';
import type { Area } from '@/platform/pictureCameraRecord';
import { COLORS } from '@/ui/kit/config/colors';

const SIDE = 15;
const TOP = 75;
/** Fits the page of a passport; a card has some room left around it. */
const SHAPE = 1.42;

/** Where the document belongs in a camera of this width, and what is cut out of the picture. */
export const captureFrame = (width: number): Area => ({
  x: SIDE,
  y: TOP,
  width: width - 2 * SIDE,
  height: (width - 2 * SIDE) / SHAPE,
});

/** Darkens the camera around the frame. */
export function EkycCaptureOverlay({ width, height }: { width: number; height: number }) {
  const frame = captureFrame(width);
  const hole = `M${frame.x} ${frame.y}v${frame.height}h${frame.width}v${-frame.height}Z`;
  const shade = {
    d: `M0 0H${width}V${height}H0Z${hole}`,
    fill: 'rgba(0,0,0,0.6)',
    fillRule: 'evenodd',
    stroke: 'none',
  };
  return (
    <View style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}>
      <Drawing
        shapes={[['path', shade]]}
        field={{ width, height }}
        width={width}
        height={height}
        color={COLORS.white}
      />
      <View style={[styles.frame, { left: frame.x, top: frame.y, width: frame.width, height: frame.height }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', borderWidth: 2, borderRadius: 4, borderColor: COLORS.white },
});
