import { ScrollView, StyleSheet, View } from 'react-native';
import { CoinListFiatSelectDropdown } from './CoinListFiatSelectDropdown';
import { CoinListTab } from './CoinListTab';
import type { CoinListTabValue } from './tabs';

/** Which coins are shown, and in which currency. */
export const CoinListNav = ({ onTabChange }: { onTabChange(tab: CoinListTabValue): void }) => (
  <View testID="coin-list-nav" style={styles.row}>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.tabs}>
      <CoinListTab onChange={onTabChange} />
    </ScrollView>
    <CoinListFiatSelectDropdown />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  // Longer words scroll where there is no room for them.
  tabs: { flexGrow: 0, flexShrink: 1 },
});
