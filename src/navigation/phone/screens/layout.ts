import { StyleSheet } from 'react-native';
import { useIsTyping } from '@/platform/keyboard';
import { tabBarHeight } from '../tab-bar/tabBarHeight';

/** How phone screens divide their room. */
export const layout = StyleSheet.create({
  /** What a screen scrolls ends a little before its edge. */
  scrolled: { flexGrow: 1, paddingBottom: 15 },
});

/** Leaves the tab bar its place, while it is there. */
export const useAboveTabBar = () => ({ flex: 1, marginBottom: useIsTyping() ? 0 : tabBarHeight });
