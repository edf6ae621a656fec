import type { AnyColor } from '../base/palette';
import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';

export interface HeaderBackButtonProps {
  onClick?: PressHandler;
  color?: AnyColor;
  icon?: string;
  testID?: string;
}

export const HeaderBackButton = placeholder<HeaderBackButtonProps>('atoms/HeaderBackButton');
