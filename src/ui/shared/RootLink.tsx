import type { ReactNode } from 'react';
import { usePageLink } from '@/core/location/pageLink';
import type { RouteAction } from '@/core/location/records';
import { isNativeApp } from '@/platform/target';
import { BaseLink } from '../base/BaseLink';
import type { LinkVariant, PressHandler } from '../base/props';

export interface RootLinkProps {
  to: RouteAction;
  variant?: LinkVariant;
  /** As wide as its parent: long texts in it can be cut. */
  block?: boolean;
  /** Stands alone in its line, and is as high as a finger needs. */
  isTarget?: boolean;
  size?: number;
  target?: string;
  isPathToAction?: boolean;
  onClick?: PressHandler;
  testID?: string;
  children?: ReactNode;
}

/** A link to a page of the app. */
export function RootLink({ to, size, target, onClick, ...props }: RootLinkProps) {
  const { onPress, ...link } = usePageLink(to, onClick);
  // The browser opens the new window itself, as long as the app doesn't go to the page in this one.
  const opensWindow = target === '_blank' && !isNativeApp;
  return <BaseLink {...props} {...link} onPress={opensWindow ? onClick : onPress} fontSize={size} target={target} />;
}
