import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { useMarketRates } from '../useMarketRates';
import { CoinRate } from './CoinRate';
import { CoinRateAmm } from './CoinRateAmm';

interface AdsRatesPanelProps {
  coinCurrency: string;
  /** The panel lies over the page, and its buttons do what their owner says. */
  onAbsoluteView?: boolean;
  forceV2?: boolean;
  onPressBuy?(): void;
  onPressSell?(): void;
}

/** The best price to buy a coin here, and the best one to sell it. */
export function AdsRatesPanel({ coinCurrency, onAbsoluteView, forceV2, onPressBuy, onPressSell }: AdsRatesPanelProps) {
  const { ask, bid, currency } = useMarketRates(coinCurrency);
  // Pools are only asked for somebody who looks.
  const Card = useContext(FocusedContext) ? CoinRateAmm : CoinRate;
  const common = { coinCurrency, currency, forceV2, ...(onAbsoluteView && { fullHeight: false }) };
  return (
    <View style={styles.row}>
      <Card {...common} isAsk rate={ask} onPress={onAbsoluteView ? onPressBuy : undefined} />
      <Card {...common} isAsk={false} rate={bid} onPress={onAbsoluteView ? onPressSell : undefined} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 16 } });
