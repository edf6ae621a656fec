import { StyleSheet } from 'react-native';

export const { scrollViewContentContainerStyle, overlayLoadingContainerStyle } = StyleSheet.create({
  /** What scrolls fills its place, from the top. */
  scrollViewContentContainerStyle: { flexGrow: 1, alignItems: 'stretch', justifyContent: 'flex-start' },
  /** Covers the whole view. */
  overlayLoadingContainerStyle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
