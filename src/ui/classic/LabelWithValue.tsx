/*
 * Pairs a bold label, which gets its colon from `withColon`, with a slightly larger value, and
 * leaves their arrangement to `AutoStackedInlineList` with `xs` as the breakpoint.
 */
import { withColon } from '@/i18n/withColon';
import { AutoStackedInlineList } from './AutoStackedInlineList';
import { PlainText } from './PlainText';

export interface LabelWithValueProps {
  label: string;
  value: string;
}

export const LabelWithValue = ({ label, value }: LabelWithValueProps) => (
  <AutoStackedInlineList breakpoint="xs" itemSpacing="sm">
    <PlainText size={14} color="base" bold>
      {withColon(label)}
    </PlainText>
    <PlainText size={16} color="base">
      {value}
    </PlainText>
  </AutoStackedInlineList>
);
