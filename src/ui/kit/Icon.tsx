import type { StyleProp, ViewStyle } from 'react-native';
import type { AnyColor } from '../base/palette';
import { placeholder } from '../pending';

export interface IconProps {
  name: string;
  size?: number;
  height?: number;
  color?: AnyColor;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const Icon = placeholder<IconProps>('kit/Icon');
