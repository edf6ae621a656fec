/*
 * Builds `SelectDropdownButton` through `placeholder`, from the common select props plus settings
 * for the toggle.
 */
import type { ReactElement, ReactNode } from 'react';
import type { AnyColor } from '../base/palette';
import type { SelectProps } from '../base/props';
import { placeholder } from '../pending';

export interface SelectDropdownButtonProps<Value = unknown> extends SelectProps<Value> {
  toggleProps?: { text?: ReactNode; variant?: string; borderRadius?: number; borderColor?: AnyColor };
}

/**
 * The cast makes the component generic again, so `Value` follows from the props instead of being
 * `unknown`.
 */
export const SelectDropdownButton = placeholder<SelectDropdownButtonProps>('atoms/SelectDropdownButton') as <Value>(
  props: SelectDropdownButtonProps<Value>,
) => ReactElement;
