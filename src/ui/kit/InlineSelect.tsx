import type { ReactNode } from 'react';
import { ChipGroup } from '../base/chips/ChipGroup';
import { useConfig } from './config/ConfigProvider';
import type { InlineSelectItemSize } from './config/defaults';
import { pixels, type SpacingUnit } from './config/spacing';
import { InlineSelectItem } from './InlineSelectItem';

export interface InlineSelectProps<Value = unknown> {
  items?: { label: ReactNode; value: Value; disabled?: boolean; testID?: string }[];
  value?: Value;
  onChange?(value: Value): void;
  /** In columns, or stretched over one row; without it each chip is as wide as its words. */
  layout?: 'grid' | 'stretch';
  size?: InlineSelectItemSize;
  itemSpacing?: SpacingUnit;
  numColumns?: number;
  testID?: string;
}

/** Choices that are all in sight; the caller keeps which one holds. */
export function InlineSelect<Value>({
  items = [],
  value,
  onChange,
  layout,
  size,
  itemSpacing,
  numColumns = layout && (layout === 'grid' ? 2 : items.length),
  testID,
}: InlineSelectProps<Value>) {
  const config = useConfig('inlineSelect');
  return (
    <ChipGroup testID={testID} gap={pixels(itemSpacing ?? config.itemSpacing)} numColumns={numColumns}>
      {items.map(item => (
        <InlineSelectItem
          key={`${item.value}`}
          testID={item.testID}
          label={item.label}
          size={size}
          disabled={item.disabled}
          selected={item.value === value}
          onPress={() => onChange?.(item.value)}
        />
      ))}
    </ChipGroup>
  );
}
