import type { ReactNode } from 'react';
import { BaseHeading, type HeadingLevel } from '../base/BaseHeading';
import type { AnyColor } from '../base/palette';
import type { TextAlignment } from '../base/props';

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

/** A heading whose place in the outline and whose look are chosen apart. */
export const Heading = ({ tag = 'h2', styleTag = tag, noMarginBottom, ...props }: HeadingProps) => (
  <BaseHeading
    {...props}
    level={levelOf(tag)}
    look={levelOf(styleTag)}
    style={!noMarginBottom && { marginBottom: 8 }}
  />
);

const levelOf = (tag: string) => Number(tag.slice(1)) as HeadingLevel;
