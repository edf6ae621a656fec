import type { ReactNode } from 'react';
import type { SelectProps } from '../base/props';
import { SelectDropdown } from './SelectDropdown';

export interface SelectDropdownTextProps<Value = unknown> extends SelectProps<Value> {
  /** `label` always stands there, whatever is chosen. */
  toggleProps?: { label?: ReactNode; bold?: boolean; negative?: boolean };
}

/** A text with a menu, for headers and toolbars. */
export const SelectDropdownText = <Value,>({ toggleProps, ...select }: SelectDropdownTextProps<Value>) => (
  <SelectDropdown {...select} toggleProps={{ ...toggleProps, type: 'text' }} />
);
