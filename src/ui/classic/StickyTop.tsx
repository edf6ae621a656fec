import type { ReactElement } from 'react';
import { View, type ViewStyle } from 'react-native';
import { isNativeApp } from '@/platform/target';
import { classStyle } from '../base/classStyle';

export interface StickyTopProps {
  className?: string;
  children: ReactElement;
}

/** Websites only: keeps its child in sight while the page scrolls, right under the header. */
export const StickyTop = ({ className = '', children }: StickyTopProps) =>
  isNativeApp ? null : <View style={[sticky, classStyle(`sticky-top ${className}`)]}>{children}</View>;

const sticky = { position: 'sticky', top: 64, zIndex: 10 } as unknown as ViewStyle;
