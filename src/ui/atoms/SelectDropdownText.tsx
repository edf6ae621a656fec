/*
 * Builds `SelectDropdownText` through `placeholder`, from the common select props and a toggle
 * made of words. The cast keeps `Value` generic for callers.
 */
import type { ReactElement, ReactNode } from 'react';
import type { SelectProps } from '../base/props';
import { placeholder } from '../pending';

export interface SelectDropdownTextProps<Value = unknown> extends SelectProps<Value> {
  toggleProps?: { label?: ReactNode; bold?: boolean; negative?: boolean };
}

export const SelectDropdownText = placeholder<SelectDropdownTextProps>('atoms/SelectDropdownText') as <Value>(
  props: SelectDropdownTextProps<Value>,
) => ReactElement;
