/*
 * Draws the entries of tabs() side by side, marks the one whose screen is the current one and goes
 * to an entry's target on a press. It holds no state: the parent says what is current, and without
 * that no tab is marked.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { ColorPalette, useStateGo } from '@/core/app-state';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { tabBarBottomPadding, tabBarHeight } from './tabBarHeight';
import { tabs } from './tabs';

/** The bar at the bottom of the main screens. */
export function CustomTabBar({ current }: { current?: string }) {
  const stateGo = useStateGo();
  // Labels are asked for at each render, targets only at the press.
  return (
    <View role="tablist" style={styles.bar}>
      {tabs().map(({ screen, icon, text, to }) => {
        const color = screen === current ? 'primaryA' : 'text500';
        return (
          <Pressable
            key={screen}
            role="tab"
            aria-selected={screen === current}
            onPress={() => stateGo(to())}
            style={styles.item}
          >
            <Icon name={icon} size={22} color={color} />
            <VText type="l6" color={color} style={styles.label}>
              {text()}
            </VText>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * Being absolute, the bar takes no room in the layout, so content under it has to leave
 * tabBarHeight free at its end. The items share the width equally.
 */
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
  item: { flex: 1, height: 50, paddingTop: 8, alignItems: 'center' },
  label: { marginTop: 2 },
});
