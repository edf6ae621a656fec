import type { ReactElement, ReactNode } from 'react';
import { placeholder } from '../pending';
import type { VTextProps } from './VText';

export interface DropdownProps<Value = unknown> {
  options?: { label: ReactNode; value: Value }[];
  value?: Value;
  onSelect?(value: Value): void;
  label?: ReactNode;
  labelProps?: Partial<VTextProps>;
  placeholder?: string;
  size?: 'sm' | 'md' | 'lg';
  /** Takes the full width unless false. */
  fluid?: boolean;
  error?: ReactNode;
  showSearch?: boolean;
  modalProps?: { shouldPreventMultiModal?: boolean };
  disabled?: boolean;
  testID?: string;
}

export const Dropdown = placeholder<DropdownProps>('kit/Dropdown') as <Value>(
  props: DropdownProps<Value>,
) => ReactElement;
