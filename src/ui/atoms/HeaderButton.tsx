/*
 * Types the props of `HeaderButton`, which `placeholder` makes by name.
 */
import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';

export interface HeaderButtonProps {
  showSkipButton?: boolean;
  onSkip?: PressHandler;
  onBack?: PressHandler;
}

export const HeaderButton = placeholder<HeaderButtonProps>('atoms/HeaderButton');
