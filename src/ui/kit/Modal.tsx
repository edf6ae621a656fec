import type { ReactNode, Ref } from 'react';
import type { DimensionValue } from 'react-native';
import { BaseModal } from '../base/modal/BaseModal';
import { ModalFrame } from '../base/modal/ModalFrame';
import { useOpenHandle } from '../base/modal/useOpenHandle';
import type { OpenHandle } from '../base/props';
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

/** A modal that is opened and closed through its ref. */
export function Modal({ ref, testID, width, height, centered, animation, onClose, ...frame }: ModalProps) {
  const { isOpen, close } = useOpenHandle(ref, onClose);
  return (
    <BaseModal
      isOpen={isOpen}
      onClose={close}
      place={centered ? 'middle' : 'top'}
      width={width}
      height={height}
      isAnimated={animation}
      testID={testID}
    >
      <ModalFrame {...frame} onClose={close} hasFixedHeight={height !== undefined} />
    </BaseModal>
  );
}
