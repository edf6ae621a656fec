/*
 * Builds `SimpleInlineSelect` through `placeholder`. It takes the same choice props as
 * `InlineSelect` plus `negative`, and the cast keeps it generic in `Value`.
 */
import type { ReactElement } from 'react';
import type { InlineChoiceProps } from '../base/props';
import { placeholder } from '../pending';

export interface SimpleInlineSelectProps<Value = unknown> extends InlineChoiceProps<Value> {
  /** Light text on dark. */
  negative?: boolean;
}

export const SimpleInlineSelect = placeholder<SimpleInlineSelectProps>('atoms/SimpleInlineSelect') as <Value>(
  props: SimpleInlineSelectProps<Value>,
) => ReactElement;
