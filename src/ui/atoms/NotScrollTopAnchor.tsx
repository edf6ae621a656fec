/*
 * Builds `NotScrollTopAnchor` through `placeholder`. `onClick` is required and the props hold no
 * address, so what a press does is the caller's to supply.
 */
import type { ReactNode, Ref } from 'react';
import type { View } from 'react-native';
import type { LinkVariant, PressHandler } from '../base/props';
import { placeholder } from '../pending';

export interface NotScrollTopAnchorProps {
  onClick: PressHandler;
  variant?: LinkVariant;
  fontSize?: number;
  ref?: Ref<View>;
  testID?: string;
  children?: ReactNode;
}

export const NotScrollTopAnchor = placeholder<NotScrollTopAnchorProps>('atoms/NotScrollTopAnchor');
