import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';

export interface HeaderSkipButtonProps {
  onClick?: PressHandler;
  testID?: string;
}

export const HeaderSkipButton = placeholder<HeaderSkipButtonProps>('atoms/HeaderSkipButton');
