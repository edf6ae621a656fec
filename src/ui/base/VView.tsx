/*
 * Gathers the layout props into one style and renders a plain view, or a pressable with the role
 * of a button when `onClick` is given. `style` comes after the layout props and wins where both
 * set the same thing.
 */
import type { Ref } from 'react';
import { type FlexStyle, Pressable, type PressableProps, View, type ViewProps } from 'react-native';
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

/** A view whose layout is given as props. */
export function VView({
  flexDirection,
  alignItems,
  justifyContent,
  flex,
  flexGrow,
  flexShrink,
  flexWrap,
  display,
  onClick,
  style,
  ...props
}: VViewProps) {
  const layout = { flexDirection, alignItems, justifyContent, flex, flexGrow, flexShrink, flexWrap, display };
  // Drops only what was not given: a `flex` of 0 stays.
  const given = Object.fromEntries(Object.entries(layout).filter(([, value]) => value !== undefined));
  if (onClick)
    return <Pressable role="button" {...(props as PressableProps)} onPress={onClick} style={[given, style]} />;
  // Only this branch is free of a press role, so screen readers do not announce a mere box as a
  // button.
  return <View {...props} style={[given, style]} />;
}
