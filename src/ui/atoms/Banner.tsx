/*
 * Declares the props that `Banner` accepts and gets the component from `placeholder`, under the
 * name 'atoms/Banner'.
 */
import type { ReactNode } from 'react';
import type { AnyColor } from '../base/palette';
import { placeholder } from '../pending';

export interface BannerProps {
  /** Drawn behind the content. */
  backgroundImgs?: ReactNode;
  isNoVerticalPadding?: boolean;
  bgColor?: AnyColor;
  children?: ReactNode;
}

export const Banner = placeholder<BannerProps>('atoms/Banner');
