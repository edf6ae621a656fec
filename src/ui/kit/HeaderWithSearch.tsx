import type { ReactNode } from 'react';
import type { PressHandler, TabEntry } from '../base/props';
import { placeholder } from '../pending';

export interface HeaderWithSearchProps {
  title?: ReactNode;
  tabProps?: { currentTab?: number; tabs?: TabEntry[]; onChangeTab?(index: number): void; onChangeTabEnd?: () => void };
  inputProps?: { placeholder?: string; onChangeText?(text: string): void; testID?: string };
  buttonProps?: { title?: ReactNode; onPress?: PressHandler; loading?: boolean };
  testID?: string;
}

export const HeaderWithSearch = placeholder<HeaderWithSearchProps>('kit/HeaderWithSearch');
