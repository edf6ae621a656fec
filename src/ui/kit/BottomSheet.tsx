import type { ReactNode, Ref } from 'react';
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import type { OpenHandle } from '../base/props';
import { placeholder } from '../pending';
import type { ButtonProps } from './Button';

export interface BottomSheetProps {
  ref?: Ref<OpenHandle>;
  title?: ReactNode;
  onClose?: () => void;
  actionButtons?: ButtonProps[];
  height?: DimensionValue;
  width?: DimensionValue;
  modalSize?: 'md' | 'lg';
  animation?: boolean;
  backDropClosable?: boolean;
  scroll?: boolean;
  bodyStyle?: StyleProp<ViewStyle>;
  /** Unless false, it stays closed while another modal is open. */
  shouldPreventMultiModal?: boolean;
  noFooterBorder?: boolean;
  showTopHandler?: boolean;
  closable?: boolean;
  testID?: string;
  children?: ReactNode;
}

export const BottomSheet = placeholder<BottomSheetProps>('kit/BottomSheet');
