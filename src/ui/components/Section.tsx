/*
 * Types a section with `head`, `desc` and content as separate slots, and gets its component from
 * `placeholder`. The props are all optional, so an empty section passes the compiler.
 */
import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface SectionProps {
  /** Vertical padding. */
  size?: 'sm' | 'md' | 'lg' | 'xl';
  containerType?: 'compact' | 'normal';
  /** Light text on dark. */
  negative?: boolean;
  /** Path of a picture. */
  backgroundImage?: string;
  backgroundImageLazyload?: boolean;
  backgroundImageResizeMode?: 'stretch' | 'cover' | 'contain';
  head?: ReactNode;
  desc?: ReactNode;
  testID?: string;
  children?: ReactNode;
}

export const Section = placeholder<SectionProps>('components/Section');
