import type { ReactNode } from 'react';
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';
import { placeholder } from '../pending';

export interface PressableComponentProps extends Omit<PressableProps, 'style' | 'children'> {
  /** A grey background while the pointer is over it. */
  hoverEffect?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const PressableComponent = placeholder<PressableComponentProps>('kit/PressableComponent');
