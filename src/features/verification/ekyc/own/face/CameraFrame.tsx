/*
 * Lays a white sheet with a round hole over the whole window, a turning dashed ring around the
 * hole, and, while loading, a white disc that hides what is seen through it. The caller gives the
 * size and top of the hole; its left edge follows from the window's width, so it is always
 * centred. Touches pass through all of it.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Drawing } from '@/platform/Drawing';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { Spin } from '@/ui/kit/Spin';
import { Ring } from './Ring';

interface Props {
  /** Of the round window, in pixels. */
  size: number;
  top: number;
  loading: boolean;
  /**
   * Counts just while loading is true: it puts a check mark on the disc in place of the spinner.
   */
  success: boolean;
}

/** How far outside the window the ring lies. */
const GAP = 5;

/** Covers the camera but for a round window, in which somebody sees their face. */
export function CameraFrame({ size, top, loading, success }: Props) {
  const { width, height } = useWindowDimensions();
  const left = (width - size) / 2;
  const radius = size / 2;
  // Half a circle as an SVG arc that still lacks its end point.
  const half = `a${radius} ${radius} 0 1 0`;
  // Starts at the left end of the middle line, runs half a circle to the right and half a circle
  // back. With width 390, size 334 and top 48 it begins at 28, 215 and moves by 334, then by -334.
  const hole = `M${left} ${top + radius}${half} ${size} 0${half} ${-size} 0Z`;
  // With the evenodd rule the circle inside the rectangle stays unfilled. Without it the hole
  // could be painted white as well.
  const layer = { d: `M0 0H${width}V${height}H0Z${hole}`, fill: COLORS.white, fillRule: 'evenodd', stroke: 'none' };
  // The ring grows by GAP on each side: a window of 334 at left 28 gets a ring of 344 at left 23,
  // with radius 172, which keeps it round.
  return (
    <View style={[StyleSheet.absoluteFill, styles.layer]}>
      <Drawing
        shapes={[['path', layer]]}
        field={{ width, height }}
        width={width}
        height={height}
        color={COLORS.white}
      />
      <Ring
        style={[
          styles.ring,
          {
            left: left - GAP,
            top: top - GAP,
            width: size + 2 * GAP,
            height: size + 2 * GAP,
            borderRadius: radius + GAP,
          },
        ]}
      />
      {loading && (
        <View style={[styles.disc, { left, top, width: size, height: size, borderRadius: radius }]}>
          {success ? <Icon name="ekyc-checked" size={60} color="green500" /> : <Spin size="large" />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { overflow: 'hidden', pointerEvents: 'none' },
  ring: { position: 'absolute', borderWidth: 3, borderStyle: 'dashed', borderColor: COLORS.green500 },
  disc: { position: 'absolute', alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.white },
});
