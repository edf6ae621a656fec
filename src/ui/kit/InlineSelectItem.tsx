import type { ReactNode } from 'react';
import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';
import type { InlineSelectItemSize } from './config/defaults';

export interface InlineSelectItemProps {
  label: ReactNode;
  selected?: boolean;
  onPress?: PressHandler;
  size?: InlineSelectItemSize;
  testID?: string;
}

export const InlineSelectItem = placeholder<InlineSelectItemProps>('kit/InlineSelectItem');
