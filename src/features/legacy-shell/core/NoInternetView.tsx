/*
 * Shows a one-line warning while the network is out of reach, and renders nothing otherwise.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useNetworkReachable, useTexts } from './hooks';

/** A bar over the page as long as the internet cannot be reached. */
export function NoInternetView() {
  const isReachable = useNetworkReachable();
  const t = useTexts();
  // Comes after both hooks, which must run in the same order on every render.
  if (isReachable) return null;
  return (
    <View style={styles.bar} role="status">
      <Text style={styles.text} numberOfLines={1}>
        {t('no_internet_access')}
      </Text>
    </View>
  );
}

/**
 * Absolute placement keeps the page beneath from moving when the bar appears.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 20,
    zIndex: 10,
    justifyContent: 'center',
    backgroundColor: '#9a0007',
  },
  text: { color: '#FFFFFF', fontSize: 11, fontWeight: '600', textAlign: 'center' },
});
