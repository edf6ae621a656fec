import type { ReactNode } from 'react';
import type { RouteAction } from '@/navigation/records';
import type { LinkVariant, PressHandler } from '../base/props';
import { placeholder } from '../pending';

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

export const RootLink = placeholder<RootLinkProps>('shared/RootLink');
