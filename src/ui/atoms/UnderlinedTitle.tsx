/*
 * Puts the `underlined-title` class after the caller's own; `trim` removes the leading space that
 * remains when there is none.
 */
import type { ReactNode } from 'react';
import { PlainText } from '../components/PlainText';

export interface UnderlinedTitleProps {
  className?: string;
  text: ReactNode;
}

export const UnderlinedTitle = ({ className = '', text }: UnderlinedTitleProps) => (
  <PlainText className={`${className} underlined-title`.trim()}>{text}</PlainText>
);
