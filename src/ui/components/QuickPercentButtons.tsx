/*
 * Types a set of buttons whose component comes from `placeholder`; a handler that wants only the
 * rate must still accept the event before it.
 */
import type { GestureResponderEvent } from 'react-native';
import type { AnyColor } from '../base/palette';
import type { SpacingName } from '../base/props';
import { placeholder } from '../pending';

export interface QuickPercentButtonsProps {
  itemSpacing?: SpacingName;
  onClick?(event: GestureResponderEvent, rate: number): void;
  color?: AnyColor;
}

export const QuickPercentButtons = placeholder<QuickPercentButtonsProps>('components/QuickPercentButtons');
