/*
 * Declares the props of `ConfirmDialog` and creates it through `placeholder`. The open state comes
 * in as a prop, and the answer goes back through callbacks.
 */
import type { ReactNode } from 'react';
import type { PaletteColor } from '../base/palette';
import type { ModalSize } from '../base/props';
import { placeholder } from '../pending';

export interface ConfirmDialogProps {
  isOpened?: boolean;
  /** Without a title there is no close icon either. */
  title?: ReactNode;
  titleBgColor?: PaletteColor;
  body?: ReactNode;
  extraInfo?: ReactNode;
  /**
   * None of the callbacks gets an argument, so the caller has to remember what is being confirmed.
   */
  onConfirm?: () => void;
  /** `onClose` when absent. */
  onCancel?: () => void;
  onClose?: () => void;
  confirmText?: ReactNode;
  cancelText?: ReactNode;
  hideCancelButton?: boolean;
  hideConfirmButton?: boolean;
  disableConfirmButton?: boolean;
  /**
   * Any node is accepted here, not just a button.
   */
  customConfirmButton?: ReactNode;
  buttonsAlignedRight?: boolean;
  modalSize?: ModalSize;
  alignTop?: boolean;
  backdropClose?: boolean;
  isBodyNoPadding?: boolean;
  testID?: string;
}

export const ConfirmDialog = placeholder<ConfirmDialogProps>('components/ConfirmDialog');
