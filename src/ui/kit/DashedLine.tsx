/*
 * Builds a dashed line from small views, as many as its measured length needs. The first render
 * has no dashes; layout then reports the length, which sets the state and draws them. A later
 * change of size goes the same way.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { AnyColor } from '../base/palette';
import { useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';

export interface DashedLineProps {
  color?: AnyColor;
  /** In pixels, as `gap`. */
  thickness?: number;
  gap?: number;
  /** Length of a dash; as long as the gaps unless told otherwise. */
  dash?: number;
  isHorizontal?: boolean;
}

/** A dashed rule across its parent. */
export function DashedLine({
  color = 'gray200',
  thickness = 1,
  gap = 4,
  dash = gap,
  isHorizontal = true,
}: DashedLineProps) {
  // Width or height, depending on the direction.
  const [length, setLength] = useState(0);
  // Rounded up so that the line reaches its end: 97 long with dashes and gaps of 4 gives 97 / 8,
  // so 13 dashes. The last starts at 96 and is cut off after 1 by the hidden overflow.
  const count = Math.ceil(length / (dash + gap));
  const backgroundColor = getHexColor(useConfigColors(), color);
  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent: { layout } }) => setLength(isHorizontal ? layout.width : layout.height)}
      style={[
        { overflow: 'hidden', gap },
        isHorizontal
          ? { flexDirection: 'row', alignSelf: 'stretch', height: thickness }
          : { height: '100%', width: thickness },
      ]}
    >
      {Array.from({ length: count }, (_, index) => (
        <View
          key={index}
          style={[
            { backgroundColor, flexShrink: 0 },
            isHorizontal ? { width: dash, height: thickness } : { height: dash, width: thickness },
          ]}
        />
      ))}
    </View>
  );
}
