import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { closeMenu } from '../../core/actions';
import { useTexts } from '../../core/hooks';
import { selectAppState } from '../../core/selectors';
import { slide } from '../slide';
import { Menu } from './Menu';

const WIDTH = 320;

/** The page, with the side menu that comes over it from the left. */
export function MenuPanel({ children }: { children: ReactNode }) {
  const dispatch = useDispatch();
  const t = useTexts();
  const { menuOpen } = useSelector(selectAppState);
  const width = Math.min(WIDTH, useWindowDimensions().width - 56);
  const offset = useRef(new Animated.Value(-WIDTH)).current;
  useEffect(() => {
    offset.setValue(-width);
    if (menuOpen) slide(offset, 0);
  }, [menuOpen, offset, width]);
  return (
    <View style={styles.whole}>
      <View style={styles.whole} aria-hidden={menuOpen}>
        {children}
      </View>
      {/* It stays there while it is closed, and so keeps where it was scrolled to. */}
      <View style={[StyleSheet.absoluteFill, !menuOpen && styles.closed]}>
        <Pressable
          role="button"
          aria-label={t('button_cancel')}
          style={[StyleSheet.absoluteFill, styles.dim]}
          onPress={() => dispatch(closeMenu())}
        />
        <Animated.View style={[styles.panel, { width, transform: [{ translateX: offset }] }]}>
          <Menu />
        </Animated.View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  closed: { display: 'none' },
  dim: { backgroundColor: 'rgba(0,0,0,0.5)' },
  panel: { position: 'absolute', top: 0, bottom: 0, left: 0 },
});
