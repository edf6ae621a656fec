/*
 * Picks one of two header controls: with `showSkipButton` the skip action, pushed to the end of
 * the line, and otherwise the back button, so just one of `onSkip` and `onBack` is in use at a
 * time.
 */
import { View } from 'react-native';
import type { PressHandler } from '../base/props';
import { HeaderBackButton } from './HeaderBackButton';
import { HeaderSkipButton } from './HeaderSkipButton';

export interface HeaderButtonProps {
  showSkipButton?: boolean;
  onSkip?: PressHandler;
  onBack?: PressHandler;
}

export const HeaderButton = ({ showSkipButton, onSkip, onBack }: HeaderButtonProps) =>
  showSkipButton ? (
    <View style={{ alignItems: 'flex-end' }}>
      <HeaderSkipButton onClick={onSkip} />
    </View>
  ) : (
    <HeaderBackButton onClick={onBack} />
  );
