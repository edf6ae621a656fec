/*
 * Hands the select props on to `SelectDropdown` and sets the toggle's `type` to 'icon' after the
 * spread, so no `type` among the toggle props can replace it.
 */
import type { SelectProps } from '../base/props';
import type { IconProps } from './Icon';
import { SelectDropdown } from './SelectDropdown';

export interface SelectDropdownIconProps<Value = unknown> extends SelectProps<Value> {
  toggleProps?: Partial<IconProps> & { hasIndicator?: boolean; buttonVariant?: string };
}

/** An icon with a menu of things to do. */
export const SelectDropdownIcon = <Value,>({ toggleProps, ...select }: SelectDropdownIconProps<Value>) => (
  <SelectDropdown {...select} toggleProps={{ ...toggleProps, type: 'icon' }} />
);
