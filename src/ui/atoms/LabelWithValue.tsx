import { AutoStackedInlineList } from '../components/AutoStackedInlineList';
import { VText } from '../components/VText';

export interface LabelWithValueProps {
  label: string;
  value: string;
}

export const LabelWithValue = ({ label, value }: LabelWithValueProps) => (
  <AutoStackedInlineList breakpoint="xs" itemSpacing="sm">
    <VText size={14} color="base" bold>
      {`${label}:`}
    </VText>
    <VText size={16} color="base">
      {value}
    </VText>
  </AutoStackedInlineList>
);
