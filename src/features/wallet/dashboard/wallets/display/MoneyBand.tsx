import { StyleSheet, View } from 'react-native';
import { isNativeApp } from '@/platform/target';
import { colorValue } from '@/ui/base/palette';
import { useLgScreen } from '@/ui/kit/config/screens';
import { BalanceBanner } from './BalanceBanner';
import { WalletShortcuts } from './WalletShortcuts';

/** How much somebody owns all together, and what most people do with it. On phones the header goes on in it. */
export const MoneyBand = () => (
  <View style={[styles.band, isNativeApp ? styles.phone : styles.website, useLgScreen() && styles.wide]}>
    <View style={styles.total}>
      <BalanceBanner />
    </View>
    <WalletShortcuts />
  </View>
);

const styles = StyleSheet.create({
  band: { padding: 16, gap: 16 },
  phone: { marginHorizontal: -16, paddingTop: 8, backgroundColor: colorValue('violet1000') },
  website: { borderRadius: 4, backgroundColor: colorValue('violet-lighter') },
  wide: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 24, paddingVertical: 20 },
  total: { flexGrow: 1, flexShrink: 1 },
});
