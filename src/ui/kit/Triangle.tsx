/*
 * Draws a triangle from borders alone: the `View` has no size of its own and its side borders are
 * transparent, so only the bottom border shows, as a wedge 12 wide and 6 high that points up.
 * `TURN` rotates it for the other positions.
 */
import { View, type ViewStyle } from 'react-native';
import type { AnyColor } from '../base/palette';
import type { TrianglePosition } from '../base/props';
import { useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';

export interface TriangleProps {
  color?: AnyColor;
  marginLeft?: number;
  marginTop?: number;
  position?: TrianglePosition;
}

/**
 * `top` has no entry because the wedge points up already. The shift stands before the turn so that
 * it moves the wedge 3 down; written after it, the shift would go sideways.
 */
const TURN: Partial<Record<TrianglePosition, ViewStyle['transform']>> = {
  bottom: [{ rotate: '180deg' }],
  right: [{ translateY: 3 }, { rotate: '90deg' }],
  left: [{ translateY: 3 }, { rotate: '-90deg' }],
};

/** Points at something, upwards unless told otherwise. */
export const Triangle = ({ color = 'text900', marginLeft, marginTop, position = 'top' }: TriangleProps) => (
  <View
    style={{
      width: 0,
      height: 0,
      alignSelf: marginLeft === undefined && marginTop === undefined ? 'center' : undefined,
      marginLeft,
      marginTop,
      borderLeftWidth: 6,
      borderRightWidth: 6,
      borderBottomWidth: 6,
      borderLeftColor: 'transparent',
      borderRightColor: 'transparent',
      borderBottomColor: getHexColor(useConfigColors(), color),
      transform: TURN[position],
    }}
  />
);
