/*
 * Draws a coin's price, and in windows below the large width also the price change under it, if
 * the caller gives one.
 */
import { StyleSheet, View } from 'react-native';
import { getDisplayPrice } from '@/core/amounts';
import type { Amount } from '@/core/market/records';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { PriceChangeDisplayer } from '@/ui/shared/PriceChangeDisplayer';

interface Props {
  coin: string;
  askPrice?: Amount;
  fiatCurrency: string;
  priceChange?: number;
}

/** What a coin costs; where there is no room for a column of its own, with its change. */
export const CoinPrice = withComponentMemo(({ coin, askPrice, fiatCurrency, priceChange }: Props) => {
  const isWide = useLgScreen();
  // An empty result of `getDisplayPrice` shows as `--`, so the place is not blank.
  const price = (
    <VText testID="coin-price" type={isWide ? 'l2' : 'l3'} bold align="right" style={styles.figures}>
      {getDisplayPrice(askPrice, coin, fiatCurrency, 'none') || '--'}
    </VText>
  );
  if (isWide) return price;
  // The test is for a number and not for truth, so that a change of 0 is still drawn.
  return (
    <View style={styles.column}>
      {price}
      {typeof priceChange === 'number' && <PriceChangeDisplayer percentageOfChange={priceChange} textSize={14} />}
    </View>
  );
}, 'CoinPrice');

/**
 * Figures of equal width keep the prices aligned from row to row.
 */
const styles = StyleSheet.create({ column: { alignItems: 'flex-end' }, figures: { fontVariant: ['tabular-nums'] } });
