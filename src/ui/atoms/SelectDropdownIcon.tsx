/*
 * Builds `SelectDropdownIcon` through `placeholder`, cast so that it stays generic in `Value`.
 */
import type { ReactElement } from 'react';
import type { SelectProps } from '../base/props';
import type { IconProps } from '../components/Icon';
import { placeholder } from '../pending';

export interface SelectDropdownIconProps<Value = unknown> extends SelectProps<Value> {
  /**
   * `Partial` lets a caller give just some of the icon's props, next to two that belong to the
   * toggle.
   */
  toggleProps?: Partial<IconProps> & { hasIndicator?: boolean; buttonVariant?: string };
}

export const SelectDropdownIcon = placeholder<SelectDropdownIconProps>('atoms/SelectDropdownIcon') as <Value>(
  props: SelectDropdownIconProps<Value>,
) => ReactElement;
