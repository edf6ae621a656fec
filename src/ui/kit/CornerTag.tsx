/*
 * Draws a coloured triangle with a white tick over it, both pinned to the top right of the parent.
 * The triangle is a view without size whose two borders meet along a diagonal: the right one is
 * coloured, the bottom one transparent.
 */
import { View } from 'react-native';
import { Glyph } from '../base/Glyph';
import type { AnyColor } from '../base/palette';
import { useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';

export interface CornerTagProps {
  color?: AnyColor;
  /**
   * Legs of the triangle: by default 24 along the top edge and 22 down the right one. The tick
   * keeps its size of 14 whatever is set here.
   */
  width?: number;
  height?: number;
  testID?: string;
}

/** A tick in the top right corner of what was chosen. */
export function CornerTag({ color = 'primaryA', width = 24, height = 22, testID }: CornerTagProps) {
  const colors = useConfigColors();
  return (
    <View testID={testID} style={{ position: 'absolute', top: 0, right: 0 }}>
      <View
        style={{
          width: 0,
          height: 0,
          borderRightWidth: width,
          borderRightColor: getHexColor(colors, color),
          borderBottomWidth: height,
          borderBottomColor: 'transparent',
        }}
      />
      <View style={{ position: 'absolute', top: 0, right: 0 }}>
        <Glyph name="check-white" size={14} color={getHexColor(colors, 'white')} />
      </View>
    </View>
  );
}
