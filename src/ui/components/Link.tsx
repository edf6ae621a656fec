import type { ReactNode } from 'react';
import type { LinkVariant, PressHandler } from '../base/props';
import { placeholder } from '../pending';

export interface LinkProps {
  /** An outside address, a path of the site or a "mailto:" address. */
  href?: string;
  /** "_blank" opens a new window. */
  target?: string;
  rel?: string;
  variant?: LinkVariant;
  /** Takes the whole line. */
  block?: boolean;
  onClick?: PressHandler;
  testID?: string;
  children?: ReactNode;
}

export const Link = placeholder<LinkProps>('components/Link');
