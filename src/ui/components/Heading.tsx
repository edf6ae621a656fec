import type { ReactNode } from 'react';
import type { AnyColor } from '../base/palette';
import type { TextAlignment } from '../base/props';
import { placeholder } from '../pending';

export interface HeadingProps {
  /** The level in the page's outline. */
  tag?: 'h1' | 'h2' | 'h3' | 'h4';
  /** The level that it looks like. */
  styleTag?: 'h1' | 'h2' | 'h3' | 'h4';
  bold?: boolean;
  color?: AnyColor;
  align?: TextAlignment;
  noMarginBottom?: boolean;
  testID?: string;
  children?: ReactNode;
}

export const Heading = placeholder<HeadingProps>('components/Heading');
