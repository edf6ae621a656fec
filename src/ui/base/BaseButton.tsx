import { type ReactNode, useContext, useState } from 'react';
import { type AccessibilityRole, type Role, type StyleProp, View, type ViewStyle } from 'react-native';
import { Spin } from '../kit/Spin';
import { LinkContext } from './LinkContext';
import type { PressHandler } from './props';
import { Reach } from './Reach';
import { TouchableView } from './TouchableView';
import { lacking } from './touchTarget';

interface BaseButtonProps {
  onPress?: PressHandler;
  disabled?: boolean;
  /** The button works: a spinner stands in for its content, and it takes no press. */
  loading?: boolean;
  spinnerColor: string;
  /** As it is drawn; a finger may need more. */
  height?: number;
  onHoverIn?: () => void;
  onHoverOut?: () => void;
  accessibilityRole?: AccessibilityRole;
  accessibilityLabel?: string;
  /** For buttons with a menu: whether it is open. */
  isMenuOpen?: boolean;
  /** For buttons that are tabs. */
  selected?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** What all buttons do, whatever they look like. */
export function BaseButton({
  onPress,
  disabled,
  loading,
  spinnerColor,
  height = 44,
  onHoverIn,
  onHoverOut,
  accessibilityRole = 'button',
  accessibilityLabel,
  isMenuOpen,
  selected,
  style,
  testID,
  children,
}: BaseButtonProps) {
  const { hasLinkAncestor } = useContext(LinkContext);
  const [width, setWidth] = useState<number>();
  const reach = lacking(height);
  const content = loading ? <Spin color={spinnerColor} /> : children;

  // A view and no disabled button: that would swallow the press that belongs to the link.
  if (hasLinkAncestor)
    return (
      <View testID={testID} style={style}>
        {content}
      </View>
    );
  return (
    <TouchableView
      testID={testID}
      role={accessibilityRole as Role}
      aria-label={accessibilityLabel}
      aria-busy={loading}
      aria-selected={selected}
      aria-expanded={isMenuOpen}
      {...(isMenuOpen !== undefined && ({ 'aria-haspopup': 'menu' } as object))}
      disabled={disabled || loading}
      hitSlop={reach}
      onPress={onPress}
      onHoverIn={onHoverIn}
      onHoverOut={onHoverOut}
      // Only of buttons that can be at work: to measure each one would slow down long lists.
      onLayout={loading === false ? ({ nativeEvent }) => setWidth(nativeEvent.layout.width) : undefined}
      // Its neighbours stay where they are while the spinner turns.
      style={[style, loading && { minWidth: width }]}
    >
      {reach > 0 && <Reach by={reach} />}
      {content}
    </TouchableView>
  );
}
