/*
 * Draws four marks around the frame from faceScreen, all from one path for the upper left corner,
 * which each style places and turns. The frame is read once, when the module loads, so the marks
 * don't follow a later change of the window's size.
 */
import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/platform/Drawing';
import type { Shape } from '@/platform/drawingRecord';
import { COLORS } from '@/ui/kit/config/colors';
import { faceScreen, ICON_SIZE } from './faceScreen';

/**
 * Goes up from 1, 19, rounds the corner with a radius of 4 and ends at 19, 1.
 */
const CORNER: Shape[] = [['path', { d: 'M1 19V5a4 4 0 0 1 4-4h14' }]];

/**
 * The same side distance serves left and right, which holds as long as the frame is centred: 28 +
 * 334 + 28 = 390.
 */
const { x: side, y: top, height } = faceScreen.frame;
const bottom = top + height;

/** Marks of the square in which the face belongs. They are all the same corner, turned. */
export const MASK_CORNER_STYLES = StyleSheet.create({
  topLeft: { position: 'absolute', left: side, top },
  topRight: { position: 'absolute', right: side, top, transform: [{ rotate: '90deg' }] },
  bottomLeft: { position: 'absolute', left: side, top: bottom, transform: [{ rotate: '270deg' }] },
  bottomRight: { position: 'absolute', right: side, top: bottom, transform: [{ rotate: '180deg' }] },
});

/**
 * Each entry of the styles becomes a mark, so a style for anything else doesn't belong in that
 * record.
 */
export const Corners = () =>
  Object.entries(MASK_CORNER_STYLES).map(([name, style]) => (
    <View key={name} style={style}>
      <Drawing
        shapes={CORNER}
        field={{ width: ICON_SIZE, height: ICON_SIZE }}
        width={ICON_SIZE}
        height={ICON_SIZE}
        color={COLORS.primaryA}
      />
    </View>
  ));
