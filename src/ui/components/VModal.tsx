import type { ReactNode } from 'react';
import type { ModalSize } from '../base/props';
import { placeholder } from '../pending';

export interface VModalProps {
  open?: boolean;
  onClose?: () => void;
  size?: ModalSize;
  /** A press beside the modal closes it. */
  backdropClose?: boolean;
  scroll?: boolean;
  /** At the top of the screen instead of its middle. */
  top?: boolean;
  testID?: string;
  children?: ReactNode;
}

export const VModal = placeholder<VModalProps>('components/VModal');
