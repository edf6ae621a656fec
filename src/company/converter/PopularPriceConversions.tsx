/*
 * Shows two conversion lists made from a single Bitcoin price: coins to money at that price, and
 * money to coins at its inverse. The lists stand side by side on large screens and below each
 * other on others.
 */
import { StyleSheet, View } from 'react-native';
import { divide } from '@/core/amounts';
import { translate } from '@/i18n';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { ConversionList } from './ConversionList';
import { useBitcoinPrice } from './widget';

/**
 * Shown in this order; nothing sorts them.
 */
const BITCOINS = [1, 0.1, 0.01, 0.05, 0.0001];
const MONEY = [1000, 10000, 100000, 500000, 1000000];

/** The amounts that most people want to know. */
export function PopularPriceConversions({ fiatCurrency }: { fiatCurrency: string }) {
  const isWide = useLgScreen();
  const price = useBitcoinPrice(fiatCurrency);
  // Covers a price of 0 as well as a missing one, so the division below has a divisor. At a price
  // of 1,000,000,000 the inverse rate makes 1,000 of the currency 0.000001 BTC.
  if (!price) return null;
  return (
    <View style={styles.section}>
      <VText heading={2} type="h4">
        {translate('popular_price_conversions_head', { currency: fiatCurrency })}
      </VText>
      <VText color="text700">{translate('popular_price_conversions_desc', { currency: fiatCurrency })}</VText>
      <View style={[styles.lists, isWide && styles.beside]}>
        <ConversionList from="BTC" to={fiatCurrency} amounts={BITCOINS} rate={price} decimals={2} />
        <ConversionList from={fiatCurrency} to="BTC" amounts={MONEY} rate={divide(1, price)} decimals={6} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  lists: { gap: 24 },
  beside: { flexDirection: 'row' },
});
