import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ColorPalette } from '@/core/app-state';
import { useIsTyping } from '@/platform/keyboard';
import { tabArea } from '@/platform/pressRest';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { DotNotification } from './DotNotification';
import { TAB_BAR_ITEM_HEIGHT, tabBarBottomPadding, tabBarHeight } from './tabBarHeight';
import { usePullUp } from './usePull';

interface ItemProps {
  icon: string;
  text: string;
  isCurrent?: boolean;
  /** Something there waits for the user. */
  hasDot?: boolean;
  /** A button opens something over the screen; a tab is a place. */
  role?: 'tab' | 'button';
  isExpanded?: boolean;
  onPress: () => void;
  testID?: string;
}

export function TabBarItem({ icon, text, isCurrent = false, hasDot, role = 'tab', isExpanded, ...rest }: ItemProps) {
  const color = isCurrent ? 'primaryA' : 'text500';
  return (
    <Pressable
      {...rest}
      role={role}
      aria-selected={role === 'tab' ? isCurrent : undefined}
      aria-expanded={isExpanded}
      style={styles.item}
    >
      <View>
        <Icon name={icon} size={22} color={color} />
        {hasDot && <DotNotification />}
      </View>
      <VText type="l6" bold={isCurrent} color={color} numberOfLines={1} style={styles.label}>
        {text}
      </VText>
    </Pressable>
  );
}

interface Props {
  /** The places. */
  children: ReactNode[];
  /** Stands behind them and is none. */
  more?: ReactNode;
  onPullUp?: () => void;
}

/** A bar over the lower edge of the screen. Above a keyboard its place belongs to what somebody writes. */
export function TabBar({ children, more, onPullUp }: Props) {
  const pull = usePullUp(onPullUp);
  if (useIsTyping()) return null;
  return (
    <View style={styles.bar} {...pull}>
      <View {...tabArea} role="tablist" style={[styles.places, { flex: children.length }]}>
        {children}
      </View>
      {more}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: tabBarHeight,
    paddingBottom: tabBarBottomPadding,
    flexDirection: 'row',
    backgroundColor: ColorPalette.tabbarColor,
    borderTopWidth: 1,
    borderTopColor: ColorPalette.tabbarLineColor,
  },
  places: { flexDirection: 'row' },
  item: { flex: 1, height: TAB_BAR_ITEM_HEIGHT, paddingTop: 8, alignItems: 'center' },
  // A long word may reach a little over the edge of its place: its neighbours are shorter.
  label: { marginTop: 2, marginHorizontal: -4, maxWidth: '120%' },
});
