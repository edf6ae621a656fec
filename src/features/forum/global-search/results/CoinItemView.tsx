import { StyleSheet, View } from 'react-native';
import type { usePageLink } from '@/core/location/pageLink';
import { CoinIcon } from '@/ui/kit/CoinIcon';
import { VText } from '@/ui/kit/VText';
import { PriceChangeDisplayer } from '@/ui/shared/PriceChangeDisplayer';
import { CoinPriceView } from './CoinPriceView';
import { ResultRow } from './ResultRow';

interface Props {
  /** Whose logo stands beside the label. */
  coin: string;
  label: string;
  /** In which the price is said. */
  desCoin: string;
  price?: number;
  priceChange?: number;
  link: ReturnType<typeof usePageLink>;
}

/** One coin that was found: what it costs, and how that changed within a day. */
export const CoinItemView = ({ coin, label, desCoin, price, priceChange = 0, link }: Props) => (
  <ResultRow link={link} testID="search-result-coin-item">
    <View style={styles.label}>
      <CoinIcon coin={coin} size={20} />
      <VText size={12}>{label}</VText>
    </View>
    <CoinPriceView coin={coin} price={price} currency={desCoin} />
    <View style={styles.change}>
      <PriceChangeDisplayer percentageOfChange={priceChange} textSize={12} />
    </View>
  </ResultRow>
);

const styles = StyleSheet.create({
  // The price beside it is never cut: it takes the room that it needs.
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  change: { width: '20%', alignItems: 'flex-end' },
});
