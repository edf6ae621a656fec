import type { ReactNode } from 'react';
import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';
import type { TypoVariant } from './config/typography';
import type { VTextProps } from './VText';

export interface CheckBoxProps {
  checked?: boolean;
  onPress?: PressHandler;
  title?: ReactNode;
  labelType?: TypoVariant;
  labelProps?: Partial<VTextProps>;
  disabled?: boolean;
  testID?: string;
}

export const CheckBox = placeholder<CheckBoxProps>('kit/CheckBox');
