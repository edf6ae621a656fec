import { type ReactNode, useContext } from 'react';
import type { AnyColor } from '../base/palette';
import type { PressHandler } from '../base/props';
import { VTextContext } from '../base/VTextContext';
import type { TypoVariant } from './config/typography';
import { VText } from './VText';

export interface LinkProps {
  type?: TypoVariant;
  color?: AnyColor;
  onPress?: PressHandler;
  testID?: string;
  children?: ReactNode;
}

/** Words that do something when pressed. Among others they are underlined: not everybody sees the colour. */
export const Link = ({ color = 'primaryA', ...props }: LinkProps) => (
  <VText {...props} color={color} underline={useContext(VTextContext).hasAncestor} pressRole="link" />
);
