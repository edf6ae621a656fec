import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { placeholder } from '../pending';

export interface LinearGradientViewProps {
  colors?: string[];
  /** Where each colour stands, from 0 to 1. */
  locations?: number[];
  /** In degrees, clockwise from "upwards". */
  angle?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

export const LinearGradientView = placeholder<LinearGradientViewProps>('components/LinearGradientView');
