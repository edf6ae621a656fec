import type { ReactNode } from 'react';
import type { AnyColor } from '../base/palette';
import type { TabEntry } from '../base/props';
import { placeholder } from '../pending';

export interface UnderlineTabProps {
  tabs?: TabEntry[];
  currentTab?: number;
  onChangeTab?(index: number): void;
  size?: 'large' | 'small';
  /** Stands at the end of the bar. */
  right?: ReactNode;
  activeColor?: AnyColor;
  inactiveColor?: AnyColor;
  borderBottomColor?: AnyColor;
  hasBorder?: boolean;
  layout?: 'flex-start';
  tabSpacing?: number;
  testID?: string;
}

export const UnderlineTab = placeholder<UnderlineTabProps>('kit/UnderlineTab');
