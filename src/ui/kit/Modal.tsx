import type { ReactNode, Ref } from 'react';
import type { DimensionValue } from 'react-native';
import type { OpenHandle } from '../base/props';
import { placeholder } from '../pending';
import type { ButtonProps } from './Button';

export interface ModalProps {
  ref?: Ref<OpenHandle>;
  title?: ReactNode;
  testID?: string;
  width?: DimensionValue;
  height?: DimensionValue;
  /** In the middle of the screen instead of at its top. */
  centered?: boolean;
  scroll?: boolean;
  animation?: boolean;
  /** The buttons of the footer. */
  actionButtons?: ButtonProps[];
  onClose?: () => void;
  children?: ReactNode;
}

export const Modal = placeholder<ModalProps>('kit/Modal');
