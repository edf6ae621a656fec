/*
 * Shows a text through `PlainText` with `underlined-title` after the caller's classes; `trim`
 * drops the space left by an empty `className`.
 */
import type { ReactNode } from 'react';
import { isNativeApp } from '@/platform/target';
import { PlainText } from './PlainText';

export interface UnderlinedTitleProps {
  className?: string;
  text: ReactNode;
}

/** Underlined on the website. */
export const UnderlinedTitle = ({ className = '', text }: UnderlinedTitleProps) => (
  <PlainText className={`${className} underlined-title`.trim()} underline={!isNativeApp}>
    {text}
  </PlainText>
);
