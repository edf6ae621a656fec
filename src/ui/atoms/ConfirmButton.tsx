/*
 * Types the props of `ConfirmButton`, which `placeholder` makes by name.
 */
import type { ReactNode } from 'react';
import type { ConfirmDialogProps } from '../components/ConfirmDialog';
import type { VButtonProps } from '../components/VButton';
import { placeholder } from '../pending';

export interface ConfirmButtonProps {
  buttonId?: string;
  buttonProps?: Partial<VButtonProps> & { text?: ReactNode };
  /**
   * `onConfirm` is taken out and declared anew, so that here it is required and gets no arguments.
   */
  modalProps: Omit<ConfirmDialogProps, 'onConfirm'> & { onConfirm: () => void; visible?: boolean };
  onOpen?: () => void;
}

export const ConfirmButton = placeholder<ConfirmButtonProps>('atoms/ConfirmButton');
