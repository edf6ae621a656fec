import type { ReactNode } from 'react';
import { isNativeApp } from '@/platform/target';
import { BaseLink } from '../base/BaseLink';
import { openLink } from '../base/openLink';
import type { LinkVariant, PressHandler } from '../base/props';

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

/** A link to an address, or a text that does something. */
export const Link = ({ onClick, ...props }: LinkProps) => (
  <BaseLink
    {...props}
    onPress={event => {
      onClick?.(event);
      if (isNativeApp && props.href) openLink(props.href);
    }}
  />
);
