import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native';
import { COLORS } from '../kit/config/colors';
import { COLORS_PALETTE } from './palette';
import { isHovered } from './pressState';
import { darkenColor, mixColors } from './shade';

export interface TouchableViewProps extends Omit<PressableProps, 'style' | 'children'> {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

/** What shows through a surface while it is pressed: the same colour at half its light. */
function underlayColor(background: unknown) {
  if (typeof background !== 'string') return '#333';
  return background === COLORS.transparent ? COLORS_PALETTE['gray-lightest'] : darkenColor(background);
}

/** A press target that darkens under the finger, and a little under the pointer. */
export const TouchableView = ({ style, children, ...props }: TouchableViewProps) => {
  const { backgroundColor } = StyleSheet.flatten(style) ?? {};
  const isSolid = typeof backgroundColor === 'string' && /^#[\da-f]{6}$/i.test(backgroundColor);
  const touched = (share: number) =>
    isSolid
      ? { backgroundColor: mixColors(backgroundColor, underlayColor(backgroundColor), share) }
      : { opacity: 1 - share };
  return (
    <Pressable
      {...props}
      style={state => [style, !props.disabled && (state.pressed ? touched(0.3) : isHovered(state) && touched(0.12))]}
    >
      {children}
    </Pressable>
  );
};
