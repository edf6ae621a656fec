import { type ReactNode, useContext, useState } from 'react';
import { type AccessibilityRole, type Role, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { nextStepMark } from '@/platform/enterKey';
import { Spin } from '../kit/Spin';
import { VText } from '../kit/VText';
import { LinkContext } from './LinkContext';
import type { PressHandler } from './props';
import { Reach } from './Reach';
import { TouchableView } from './TouchableView';
import { lacking } from './touchTarget';
import { usePressed } from './usePressed';
import { wordsOf } from './wordsOf';

interface BaseButtonProps {
  onPress?: PressHandler;
  /** For buttons that lead to a page: on the website it can be opened in a new tab. */
  href?: string;
  disabled?: boolean;
  /** The button works: a spinner stands in for its content, and it takes no press. */
  loading?: boolean;
  spinnerColor: string;
  /** As wide as its place, which may be half a dialog: what it says has to fit there too. */
  block?: boolean;
  /** As it is drawn; a finger may need more. */
  height?: number;
  onHoverIn?: () => void;
  onHoverOut?: () => void;
  accessibilityRole?: AccessibilityRole;
  accessibilityLabel?: string;
  /** For buttons with a menu: whether it is open. */
  isMenuOpen?: boolean;
  /** Goes on with what was typed: the enter key in a field around it presses it. */
  takesEnter?: boolean;
  /** For buttons that are tabs. */
  selected?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** What all buttons do, whatever they look like. */
export function BaseButton({
  onPress,
  href,
  disabled,
  loading,
  spinnerColor,
  block,
  height = 44,
  onHoverIn,
  onHoverOut,
  accessibilityRole = 'button',
  accessibilityLabel,
  isMenuOpen,
  takesEnter,
  selected,
  style,
  testID,
  children,
}: BaseButtonProps) {
  const { hasLinkAncestor } = useContext(LinkContext);
  const [width, setWidth] = useState<number>();
  const reach = lacking(height);
  // A price or a clock in them goes on by itself.
  const { said, notePress } = usePressed(wordsOf(children).replace(/[\d.,:]/g, ''), loading);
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
      {...(takesEnter && nextStepMark)}
      testID={testID}
      role={accessibilityRole as Role}
      aria-label={accessibilityLabel}
      aria-busy={loading}
      aria-selected={selected}
      aria-expanded={isMenuOpen}
      {...(isMenuOpen !== undefined && ({ 'aria-haspopup': 'menu' } as object))}
      {...(href !== undefined && ({ href } as object))}
      disabled={disabled || loading}
      hitSlop={reach}
      onPress={event => {
        notePress();
        onPress?.(event);
      }}
      onHoverIn={onHoverIn}
      onHoverOut={onHoverOut}
      // Only of buttons that can be at work: to measure each one would slow down long lists.
      onLayout={loading === false ? ({ nativeEvent }) => setWidth(nativeEvent.layout.width) : undefined}
      // Its neighbours stay where they are while the spinner turns.
      style={[
        style,
        loading && { minWidth: width },
        said && [styles.withWords, !(block || fillsPlace(style)) && styles.legible],
      ]}
    >
      {reach > 0 && <Reach by={reach} />}
      {content}
      {said && (
        <VText type="l4" align="center" style={[styles.words, { color: spinnerColor }]}>
          {said}
        </VText>
      )}
    </TouchableView>
  );
}

/** Beside another button there is no more room than its half. */
const fillsPlace = (style: StyleProp<ViewStyle>) => StyleSheet.flatten(style)?.width === '100%';

const styles = StyleSheet.create({
  withWords: { flexWrap: 'wrap', maxWidth: '100%', paddingVertical: 8 },
  legible: { minWidth: 200 },
  words: { width: '100%' },
});
