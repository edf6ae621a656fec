import { StyleSheet, View } from 'react-native';
import type { usePageLink } from '@/core/location/pageLink';
import { VText } from '@/ui/kit/VText';
import { PriceChangeDisplayer } from '@/ui/shared/PriceChangeDisplayer';
import { CoinPriceView } from './CoinPriceView';
import { ResultRow } from './ResultRow';

interface Props {
  label: string;
  /** In which the price is said. */
  desCoin: string;
  price?: number;
  priceChange?: number;
  link: ReturnType<typeof usePageLink>;
}

/** One coin that was found: what it costs, and how that changed within a day. */
export const CoinItemView = ({ label, desCoin, price, priceChange = 0, link }: Props) => (
  <ResultRow link={link} testID="search-result-coin-item">
    <VText size={12} style={styles.wide}>
      {label}
    </VText>
    <View style={styles.wide}>
      <CoinPriceView price={price} currency={desCoin} />
    </View>
    <View style={styles.change}>
      <PriceChangeDisplayer percentageOfChange={priceChange} textSize={12} />
    </View>
  </ResultRow>
);

const styles = StyleSheet.create({
  wide: { flex: 4 },
  change: { flex: 3, alignItems: 'flex-end' },
});
