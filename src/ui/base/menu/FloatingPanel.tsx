import { type ReactNode, type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { I18nManager, type LayoutRectangle, Pressable, StyleSheet, useWindowDimensions, type View } from 'react-native';
import { focusList } from '@/platform/listKeys';
import { movement } from '@/platform/movement';
import { ScreenLayer } from '@/platform/ScreenLayer';
import { COLORS } from '../../kit/config/colors';
import { Arrival } from '../Arrival';
import { floating } from '../floating';
import { FreshContexts } from '../modal/FreshContexts';
import { type Area, placePanel } from './place';

interface FloatingPanelProps {
  /** What the panel belongs to. */
  anchor: RefObject<View | null>;
  /** The edge of the anchor that it is in line with. */
  align?: 'left' | 'right';
  onClose(): void;
  testID?: string;
  children: ReactNode;
}

/**
 * A panel beside what opened it. It lies over the whole screen, so that no scroll area and no dialog cuts it off; the page
 * below stands still meanwhile, and a press anywhere else closes the panel.
 */
export function FloatingPanel({ anchor, align = 'left', onClose, testID, children }: FloatingPanelProps) {
  const { width, height } = useWindowDimensions();
  const [area, setArea] = useState<Area>();
  const [size, setSize] = useState<LayoutRectangle>();
  const panel = useRef<View>(null);
  // Again when the window changes: the anchor moves with it.
  useLayoutEffect(() => {
    anchor.current?.measureInWindow((left, y, own, high) => {
      const x = I18nManager.isRTL ? width - left - own : left; // "left" is the side where lines begin
      setArea({ x, y, width: own, height: high });
    });
  }, [anchor, width, height]);
  const isPlaced = area !== undefined && size !== undefined;
  // At once, or the next key that is pressed would be lost, and again in the panel's final height.
  useEffect(() => focusList(panel.current), [isPlaced]);

  return (
    <ScreenLayer onBack={onClose}>
      <Pressable aria-hidden tabIndex={-1} onPress={onClose} style={[StyleSheet.absoluteFill, styles.outside]} />
      <Arrival
        ref={panel}
        from="here"
        time={movement(150)}
        testID={testID}
        onLayout={({ nativeEvent: { layout } }) => setSize(first => first ?? layout)}
        style={[styles.panel, isPlaced ? placePanel(area, size, { width, height }, align) : styles.unplaced]}
      >
        <FreshContexts>{children}</FreshContexts>
      </Arrival>
    </ScreenLayer>
  );
}

const styles = StyleSheet.create({
  outside: { cursor: 'auto' },
  panel: {
    position: 'absolute',
    borderRadius: 4,
    backgroundColor: COLORS.white,
    ...floating,
  },
  // Drawn to be measured.
  unplaced: { left: -9999, top: 0 },
});
