/*
 * Draws a thin red bar across the top of the screen while the network can't be reached, and
 * nothing otherwise.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safeArea';
import { PlainText } from '@/ui/classic/PlainText';
import { useNetworkReachable } from '../hooks';

/** Says over every screen that nothing on it can be new. */
export function NoInternetView() {
  const { top } = useSafeAreaInsets();
  if (useNetworkReachable()) return null;
  // With a top inset of 47 the bar is 67 high: the padding keeps the text out of the inset, in the
  // 20 that remain.
  return (
    <View role="alert" style={[styles.bar, { height: 20 + top, paddingTop: top }]}>
      <PlainText size={11} color="white" align="center" clampLines={1} style={styles.text}>
        {translate('no_internet_access')}
      </PlainText>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    zIndex: 99,
    top: 0,
    left: 0,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#9a0007',
  },
  text: { fontWeight: '600' },
});
