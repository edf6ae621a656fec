import type { AnyColor } from '../base/palette';
import type { TabEntry } from '../base/props';
import { placeholder } from '../pending';
import type { SpacingUnit } from './config/spacing';

export interface SegmentTabProps {
  tabs?: TabEntry[];
  currentTab?: number;
  onChangeTab?(index: number): void;
  size?: 'small';
  containerBackgroundColor?: AnyColor;
  innerBackgroundColor?: AnyColor;
  textColor?: AnyColor;
  activeTextColor?: AnyColor;
  tabHorizontalPadding?: SpacingUnit;
  testID?: string;
}

export const SegmentTab = placeholder<SegmentTabProps>('kit/SegmentTab');
