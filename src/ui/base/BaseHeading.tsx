/*
 * Draws a heading whose rank and size can differ: `level` goes into `aria-level`, and `look` picks
 * the font size. Level 2 alone gives 24; with `look` 4 it gives 18.
 */
import type { TextProps } from 'react-native';
import { PlainText, type PlainTextProps } from '../classic/PlainText';

export type HeadingLevel = 1 | 2 | 3 | 4;

const SIZE: Record<HeadingLevel, number> = { 1: 28, 2: 24, 3: 20, 4: 18 };

interface BaseHeadingProps extends PlainTextProps {
  /** In the page's outline. */
  level: HeadingLevel;
  /** The level that it looks like. */
  look?: HeadingLevel;
}

/**
 * The outline is spread after the caller's props, so a `role` among them cannot replace the
 * heading's.
 */
export const BaseHeading = ({ level, look = level, bold = true, color = 'text900', ...props }: BaseHeadingProps) => (
  <PlainText {...props} {...outline(level)} size={SIZE[look]} bold={bold} color={color} />
);

const outline = (level: HeadingLevel) => ({ role: 'heading', 'aria-level': level }) as TextProps;
