/*
 * Hands its props to `VModal` under other names, `isOpened` as `open` and `modalSize` as `size`,
 * and keeps no state.
 */
import type { ReactNode } from 'react';
import type { ModalSize } from '../base/props';
import { VModal } from './VModal';

export interface ModalWrapperProps {
  isOpened?: boolean;
  onClose?: () => void;
  modalSize?: ModalSize;
  children?: ReactNode;
}

export const ModalWrapper = ({ isOpened, onClose, modalSize, children }: ModalWrapperProps) => (
  <VModal open={isOpened} onClose={onClose} size={modalSize}>
    {children}
  </VModal>
);
