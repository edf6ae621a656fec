import type { TextInputProps, ViewProps } from 'react-native';

export interface EnterKey {
  /** For the button that goes on with what was typed, */
  nextStepMark: ViewProps;
  /** and for the fields around it, whose enter key presses it. A button that is off or at work takes no press. */
  pressesNextStep: Pick<TextInputProps, 'onSubmitEditing' | 'blurOnSubmit'>;
}
