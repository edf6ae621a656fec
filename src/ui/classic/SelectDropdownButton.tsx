import type { ReactNode } from 'react';
import type { AnyColor } from '../base/palette';
import type { SelectProps } from '../base/props';
import { SelectDropdown } from './SelectDropdown';

export interface SelectDropdownButtonProps<Value = unknown> extends SelectProps<Value> {
  /** `text` always stands there, whatever is chosen. */
  toggleProps?: { text?: ReactNode; variant?: string; borderRadius?: number; borderColor?: AnyColor };
}

/** A field of a form with a menu to choose from. */
export const SelectDropdownButton = <Value,>({ toggleProps, ...select }: SelectDropdownButtonProps<Value>) => (
  <SelectDropdown {...select} toggleProps={{ ...toggleProps, type: 'button' }} />
);
