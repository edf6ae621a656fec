/*
 * Draws a label and its value as two texts in an `AutoStackedInlineList`. The colon is added here,
 * so "Fee" becomes "Fee:" and callers pass the label without one.
 */
import { AutoStackedInlineList } from '../components/AutoStackedInlineList';
import { PlainText } from '../components/PlainText';

export interface LabelWithValueProps {
  label: string;
  value: string;
}

export const LabelWithValue = ({ label, value }: LabelWithValueProps) => (
  <AutoStackedInlineList breakpoint="xs" itemSpacing="sm">
    <PlainText size={14} color="base" bold>
      {`${label}:`}
    </PlainText>
    <PlainText size={16} color="base">
      {value}
    </PlainText>
  </AutoStackedInlineList>
);
