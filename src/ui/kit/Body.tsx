import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { placeholder } from '../pending';

export interface BodyProps {
  style?: StyleProp<ViewStyle>;
  scroll?: boolean;
  fixedHeight?: boolean;
  testID?: string;
  children?: ReactNode;
}

export const Body = placeholder<BodyProps>('kit/Body');
