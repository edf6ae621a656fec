import { type ReactNode, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { showInRow } from '@/platform/rowPlaces';
import type { PressHandler } from '../props';

interface UnderlinedTab {
  key: string;
  /** Drawn in the colour that fits. */
  label: ReactNode;
  isCurrent: boolean;
  onPress: PressHandler;
  testID?: string;
}

interface UnderlinedTabsProps {
  tabs: UnderlinedTab[];
  activeColor: string;
  /** Of the line under the whole bar; there is none without it. */
  borderColor?: string;
  height: number;
  spacing: number;
  /** Each tab is as wide as its words, instead of filling the bar together. */
  isCompact?: boolean;
  /** Stands at the end of the bar. */
  right?: ReactNode;
  testID?: string;
}

/** Tabs in a row, the current one underlined. Those that find no room are reached by scrolling. */
export function UnderlinedTabs({
  tabs,
  activeColor,
  borderColor,
  height,
  spacing,
  isCompact,
  right,
  testID,
}: UnderlinedTabsProps) {
  const scroll = useRef<ScrollView>(null);
  return (
    <View testID={testID} style={[styles.bar, borderColor !== undefined && { borderBottomWidth: 1, borderColor }]}>
      <ScrollView
        ref={scroll}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.scroll}
        contentContainerStyle={styles.fill}
      >
        <View role="tablist" style={[styles.tabs, { gap: spacing }]}>
          {tabs.map(({ key, label, isCurrent, onPress, testID: tabTestID }) => (
            <Pressable
              key={key}
              testID={tabTestID}
              role="tab"
              aria-selected={isCurrent}
              onPress={onPress}
              // A page may open at a tab that would stand beyond the edge.
              onLayout={event => isCurrent && showInRow(scroll.current, event)}
              style={({ pressed }) => [
                styles.tab,
                { minHeight: height, borderBottomColor: isCurrent ? activeColor : 'transparent' },
                !isCompact && styles.wide,
                pressed && styles.pressed,
              ]}
            >
              {label}
            </Pressable>
          ))}
        </View>
      </ScrollView>
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  scroll: { flexGrow: 1, flexShrink: 1 },
  fill: { flexGrow: 1 },
  tabs: { flexDirection: 'row', flexGrow: 1 },
  tab: { justifyContent: 'center', alignItems: 'center', minWidth: 44, borderBottomWidth: 2 },
  wide: { flexGrow: 1 },
  pressed: { opacity: 0.7 },
});
