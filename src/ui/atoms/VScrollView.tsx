import type { ReactNode } from 'react';
import type { DimensionValue } from 'react-native';
import { placeholder } from '../pending';

export interface VScrollViewProps {
  height?: DimensionValue;
  /** Keeps the end in view while the content grows. */
  scrollToEnd?: boolean;
  testID?: string;
  children: ReactNode;
}

export const VScrollView = placeholder<VScrollViewProps>('atoms/VScrollView');
