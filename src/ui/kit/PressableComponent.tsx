/*
 * Wraps Pressable with a button role and an optional grey background, driven by the state from
 * useHover.
 */
import type { ReactNode } from 'react';
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';
import { Pressable } from 'react-native';
import { useHover } from '../base/useHover';
import { useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';

/**
 * `style` is narrowed to plain styles, because it is put into an array here; Pressable's function
 * form would not work inside it.
 */
export interface PressableComponentProps extends Omit<PressableProps, 'style' | 'children'> {
  /** A grey background while the pointer is over it. */
  hoverEffect?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function PressableComponent({ hoverEffect, style, children, ...props }: PressableComponentProps) {
  const colors = useConfigColors();
  // The caller's props are spread after these and win where names meet; likewise a background in
  // the caller's style covers the grey.
  const [hoverProps, isHovered] = useHover();
  return (
    <Pressable
      role="button"
      {...hoverProps}
      {...props}
      style={[hoverEffect && isHovered && { backgroundColor: getHexColor(colors, 'gray50') }, style]}
    >
      {children}
    </Pressable>
  );
}
