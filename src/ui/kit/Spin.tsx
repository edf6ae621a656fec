import type { ViewProps } from 'react-native';
import { placeholder } from '../pending';

export interface SpinProps extends Omit<ViewProps, 'children'> {
  /** A colour's value, not its name. */
  color?: string;
  /** "small" unless it is "large". */
  size?: 'small' | 'large' | number;
}

export const Spin = placeholder<SpinProps>('kit/Spin');
