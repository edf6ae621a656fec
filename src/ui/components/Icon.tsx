import type { StyleProp, ViewStyle } from 'react-native';
import type { AnyColor } from '../base/palette';
import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';

export interface IconProps {
  icon: string;
  size?: number;
  color?: AnyColor;
  /** Makes the icon a press target. */
  onClick?: PressHandler;
  disabled?: boolean;
  /** In degrees. */
  rotate?: 0 | 90 | 180 | 270;
  bgShape?: 'circle' | '';
  bgColor?: AnyColor;
  /** The icon fills the share `ratio` of its circle. */
  cover?: boolean;
  ratio?: number;
  /** A picture at `imagePath` followed by `icon`, as for coin logos. */
  isImage?: boolean;
  imagePath?: string;
  /** Drawn when `icon` has no drawing. */
  defaultIcon?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const Icon = placeholder<IconProps>('components/Icon');
