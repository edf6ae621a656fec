/*
 * Builds `InlineSelect` through `placeholder` and casts it to a generic function, so that `Value`
 * is inferred at each use.
 */
import type { ReactElement } from 'react';
import type { InlineChoiceProps } from '../base/props';
import { placeholder } from '../pending';

export type InlineSelectProps<Value = unknown> = InlineChoiceProps<Value>;

export const InlineSelect = placeholder<InlineSelectProps>('atoms/InlineSelect') as <Value>(
  props: InlineSelectProps<Value>,
) => ReactElement;
