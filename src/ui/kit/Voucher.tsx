import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';

export interface VoucherProps {
  btnTitle?: ReactNode;
  btnTitleStyle?: StyleProp<TextStyle>;
  size?: 'lg' | 'sm';
  disabled?: boolean;
  onPress?: PressHandler;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

export const Voucher = placeholder<VoucherProps>('kit/Voucher');
