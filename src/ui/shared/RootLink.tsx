import type { ReactNode } from 'react';
import { usePageLink } from '@/navigation/pageLink';
import type { RouteAction } from '@/navigation/records';
import { BaseLink } from '../base/BaseLink';
import type { LinkVariant, PressHandler } from '../base/props';

export interface RootLinkProps {
  to: RouteAction;
  variant?: LinkVariant;
  size?: number;
  target?: string;
  isPathToAction?: boolean;
  onClick?: PressHandler;
  testID?: string;
  children?: ReactNode;
}

/** A link to a page of the app. */
export const RootLink = ({ to, size, target, onClick, ...props }: RootLinkProps) => (
  <BaseLink {...props} {...usePageLink(to, onClick)} fontSize={size} target={target} />
);
