import type { ReactElement, ReactNode } from 'react';
import { placeholder } from '../pending';
import type { InlineSelectItemSize } from './config/defaults';
import type { SpacingUnit } from './config/spacing';

export interface InlineSelectProps<Value = unknown> {
  items?: { label: ReactNode; value: Value; testID?: string }[];
  value?: Value;
  onChange?(value: Value): void;
  layout?: 'grid' | 'stretch';
  size?: InlineSelectItemSize;
  itemSpacing?: SpacingUnit;
  numColumns?: number;
  testID?: string;
}

export const InlineSelect = placeholder<InlineSelectProps>('kit/InlineSelect') as <Value>(
  props: InlineSelectProps<Value>,
) => ReactElement;
