import type { ReactNode } from 'react';
import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';

export interface EmptyBoxProps {
  title?: ReactNode;
  btnTitle?: ReactNode;
  onPress?: PressHandler;
  testID?: string;
}

export const EmptyBox = placeholder<EmptyBoxProps>('kit/EmptyBox');
