import type { ReactElement, ReactNode } from 'react';
import type { ModalSize } from '../base/props';
import { placeholder } from '../pending';

export interface SelectDialogProps<Value = unknown> {
  title?: ReactNode;
  isOpened?: boolean;
  onClose?: () => void;
  modalSize?: ModalSize;
  items: { value: Value; label: ReactNode }[];
  value?: Value;
  onSelect?(value: Value): void;
  testID?: string;
}

export const SelectDialog = placeholder<SelectDialogProps>('atoms/SelectDialog') as <Value>(
  props: SelectDialogProps<Value>,
) => ReactElement;
