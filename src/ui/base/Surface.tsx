import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { isHovered } from './pressState';
import type { PressHandler } from './props';

export interface SurfaceProps extends Omit<PressableProps, 'style' | 'children' | 'onPress'> {
  onPress?: PressHandler;
  /** A button inside does the same: keyboards and screen readers have that one, and everything beside it. */
  isShortcut?: boolean;
  /** Background while the pointer is over it. */
  hoverColor?: string;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
  children?: ReactNode;
}

/** A view, or a press target when it has something to do. */
export function Surface({ onPress, isShortcut, hoverColor, style, children, ...props }: SurfaceProps) {
  if (!onPress && !hoverColor && !props.onHoverIn)
    return (
      <View {...(props as object)} style={style}>
        {children}
      </View>
    );
  return (
    <Pressable
      role={onPress && 'button'}
      accessible={onPress !== undefined}
      tabIndex={onPress ? undefined : -1}
      {...(isShortcut && SHORTCUT)}
      {...props}
      onPress={onPress}
      style={state => [
        style,
        !onPress && (plainCursor as ViewStyle),
        hoverColor !== undefined && isHovered(state) && { backgroundColor: hoverColor },
        onPress && state.pressed && { opacity: 0.8 },
      ]}
    >
      {children}
    </Pressable>
  );
}

const SHORTCUT = { role: 'none', accessible: false, tabIndex: -1 } as const;
const plainCursor = { cursor: 'auto' };
