import type { ReactNode } from 'react';
import type { Alignment } from '../base/palette';
import { placeholder } from '../pending';

export interface CopiableAreaProps {
  /** What is copied; shown unless there are children. */
  value: string | number;
  caption?: string;
  onCopy?: () => void;
  /** Shows the whole value when false. */
  textTruncate?: boolean;
  size?: number;
  align?: Alignment;
  noBorder?: boolean;
  sm?: boolean;
  inline?: boolean;
  fitContent?: boolean;
  buttonVariant?: string;
  buttonSpacing?: 'none' | 'xs' | 'sm' | 'md';
  testID?: string;
  children?: ReactNode;
}

export const CopiableArea = placeholder<CopiableAreaProps>('components/CopiableArea');
