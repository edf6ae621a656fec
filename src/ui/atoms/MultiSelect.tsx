/*
 * Builds `MultiSelect` through `placeholder`, for choices held as an array of values.
 */
import type { ReactElement, ReactNode } from 'react';
import { placeholder } from '../pending';

export interface MultiSelectProps<Value = unknown> {
  items: { value: Value; label: ReactNode }[];
  value?: Value[];
  onSelect?(values: Value[]): void;
  name?: string;
  label?: ReactNode;
  placeholder?: string;
  size?: 'xs' | 'md' | 'lg';
  hasError?: boolean;
  message?: ReactNode;
  className?: string;
  testID?: string;
}

/**
 * The cast brings back the type parameter that `placeholder<MultiSelectProps>` fixes to `unknown`,
 * so that `items`, `value` and `onSelect` share one type.
 */
export const MultiSelect = placeholder<MultiSelectProps>('atoms/MultiSelect') as <Value>(
  props: MultiSelectProps<Value>,
) => ReactElement;
