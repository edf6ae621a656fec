/*
 * Draws a named Glyph inside a View that carries the style and test id, with the colour name
 * resolved through the configured colours. The name "check-white" is drawn in white whatever
 * colour is asked for.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Glyph } from '../base/Glyph';
import type { AnyColor } from '../base/palette';
import { useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';

export interface IconProps {
  name: string;
  size?: number;
  height?: number;
  color?: AnyColor;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const Icon = ({ name, size = 24, height, color = 'text800', style, testID }: IconProps) => (
  <View testID={testID} style={style}>
    <Glyph
      name={name}
      size={size}
      height={height}
      color={getHexColor(useConfigColors(), name === 'check-white' ? 'white' : color)}
    />
  </View>
);
