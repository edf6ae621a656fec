/*
 * Declares the props of `ModalWrapper`, whose open state comes from the caller, and creates it
 * through `placeholder`.
 */
import type { ReactNode } from 'react';
import type { ModalSize } from '../base/props';
import { placeholder } from '../pending';

export interface ModalWrapperProps {
  isOpened?: boolean;
  onClose?: () => void;
  modalSize?: ModalSize;
  children?: ReactNode;
}

export const ModalWrapper = placeholder<ModalWrapperProps>('components/ModalWrapper');
