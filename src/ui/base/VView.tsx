import type { Ref } from 'react';
import type { FlexStyle, View, ViewProps } from 'react-native';
import { placeholder } from '../pending';
import type { PressHandler } from './props';

export interface VViewProps extends Omit<ViewProps, 'onBlur' | 'onFocus'> {
  flexDirection?: FlexStyle['flexDirection'];
  alignItems?: FlexStyle['alignItems'];
  justifyContent?: FlexStyle['justifyContent'];
  flex?: number;
  flexGrow?: number;
  flexShrink?: number;
  flexWrap?: FlexStyle['flexWrap'];
  display?: FlexStyle['display'];
  /** Makes the whole view a press target. */
  onClick?: PressHandler;
  ref?: Ref<View>;
}

export const VView = placeholder<VViewProps>('base/VView');
