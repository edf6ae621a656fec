import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { isFiatToken } from '@/core/amounts';
import { loadWords } from '@/i18n';
import { isBuilt } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { later } from '@/ui/shared/later';
import { useMarketRates } from '../useMarketRates';
import { CoinRate } from './CoinRate';
import { CoinRateAmm } from './CoinRateAmm';

const PriceAlertLink = later<{ coin: string }>(async () => {
  const [{ PriceAlertLink }] = await Promise.all([import('./PriceAlertLink'), loadWords('navigationHeader')]);
  return PriceAlertLink;
}, null);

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
      {!onAbsoluteView && !isFiatToken(coinCurrency) && isBuilt('root.priceAlert') && (
        <PriceAlertLink coin={coinCurrency} />
      )}
      <Card {...common} isAsk rate={ask} onPress={onAbsoluteView ? onPressBuy : undefined} />
      <Card {...common} isAsk={false} rate={bid} onPress={onAbsoluteView ? onPressSell : undefined} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 16 } });
