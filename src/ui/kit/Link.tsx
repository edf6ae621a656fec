import type { ReactNode } from 'react';
import type { AnyColor } from '../base/palette';
import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';
import type { TypoVariant } from './config/typography';

export interface LinkProps {
  type?: TypoVariant;
  color?: AnyColor;
  onPress?: PressHandler;
  testID?: string;
  children?: ReactNode;
}

export const Link = placeholder<LinkProps>('kit/Link');
