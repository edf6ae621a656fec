import type { ReactNode } from 'react';
import type { AnyColor } from '../base/palette';
import type { PressHandler } from '../base/props';
import type { TypoVariant } from './config/typography';
import { VText } from './VText';

export interface LinkProps {
  type?: TypoVariant;
  color?: AnyColor;
  onPress?: PressHandler;
  testID?: string;
  children?: ReactNode;
}

/** Words that do something when pressed. */
export const Link = ({ color = 'primaryA', ...props }: LinkProps) => (
  <VText {...props} color={color} pressRole="link" />
);
