/*
 * Draws the page and, while the store says the menu is open, a dimmed layer with the sliding panel
 * over it. The store alone decides: every way of closing dispatches closeMenu, and the panel goes
 * when the selector turns false. OpenMenu is mounted anew at each opening, so its slide starts
 * from the left each time.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { statusBarHeight } from '@/platform/bars';
import { ScreenLayer } from '@/platform/ScreenLayer';
import { closeMenu } from '../../core/actions';
import { useTexts } from '../../core/hooks';
import { selectIsMenuOpen } from '../../core/selectors';
import { Rest } from '../Rest';
import { slide } from '../slide';
import { Menu } from './Menu';

/**
 * Both the greatest panel width and the distance it starts to the left, so even the widest panel
 * begins out of view.
 */
const WIDTH = 320;

/** The page, with the side menu that comes over it from the left. */
export function MenuPanel({ children }: { children: ReactNode }) {
  const isOpen = useSelector(selectIsMenuOpen);
  const wasOpen = useRef(isOpen);
  // Once true it stays true while this is mounted, so Rest follows a closed menu but is not drawn
  // before the first opening.
  wasOpen.current ||= isOpen;
  return (
    <View style={styles.whole}>
      {children}
      {isOpen ? <OpenMenu /> : wasOpen.current && <Rest />}
    </View>
  );
}

function OpenMenu() {
  const dispatch = useDispatch();
  const t = useTexts();
  // Leaves at least 56 of the window free for the dimmed area: a window of 360 gives 304, one of
  // 400 gives 320.
  const width = Math.min(WIDTH, useWindowDimensions().width - 56);
  const offset = useRef(new Animated.Value(-WIDTH)).current;
  useEffect(() => slide(offset, 0), [offset]);
  const close = () => void dispatch(closeMenu());
  return (
    <ScreenLayer onBack={close}>
      <Pressable
        role="button"
        aria-label={t('button_cancel')}
        style={[StyleSheet.absoluteFill, styles.dim]}
        onPress={close}
      />
      <Animated.View
        role="dialog"
        aria-label="Menu"
        tabIndex={-1}
        style={[styles.panel, { width, transform: [{ translateX: offset }] }]}
      >
        <Menu />
      </Animated.View>
      <Rest />
    </ScreenLayer>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  dim: { backgroundColor: 'rgba(0,0,0,0.5)' },
  panel: { position: 'absolute', top: statusBarHeight, bottom: 0, left: 0 },
});
