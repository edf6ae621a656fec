/*
 * Builds `SEOTitle` through `placeholder`. The props cover weight, text transform and content, but
 * no heading level.
 */
import type { ReactNode } from 'react';
import type { TextTransform } from '../base/props';
import { placeholder } from '../pending';

export interface SEOTitleProps {
  bold?: boolean;
  transform?: TextTransform;
  testID?: string;
  children?: ReactNode;
}

export const SEOTitle = placeholder<SEOTitleProps>('atoms/SEOTitle');
