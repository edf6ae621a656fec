import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { placeholder } from '../pending';

export interface CardProps {
  size?: 'xxs' | 'xs' | 'sm' | 'md' | 'lg' | 'xl' | 'xxl';
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

export const Card = placeholder<CardProps>('kit/Card');
