import type { TabEntry } from '../base/props';
import { placeholder } from '../pending';

export interface FilledTabProps {
  tabs?: TabEntry[];
  currentTabIndex?: number;
  onChangeTab?(index: number): void;
  size?: 'large' | 'small' | 'extra-small' | 'ultra-small';
  testID?: string;
}

export const FilledTab = placeholder<FilledTabProps>('kit/FilledTab');
