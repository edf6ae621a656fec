import { StyleSheet } from 'react-native';
import { tabBarHeight } from '../tab-bar/tabBarHeight';

/** How phone screens divide their room. */
export const layout = StyleSheet.create({
  aboveTabBar: { flex: 1, marginBottom: tabBarHeight },
  /** What a screen scrolls ends a little before its edge. */
  scrolled: { flexGrow: 1, paddingBottom: 15 },
});
