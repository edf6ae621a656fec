/*
 * Shows an amount beside its currency code, in smaller type on the same baseline.
 */
import { StyleSheet, View } from 'react-native';
import { formatFiatAmount } from '@/core/amounts';
import type { Amount } from '@/core/market/records';
import { VText } from '@/ui/kit/VText';

interface CustomOfferPriceProps {
  price?: Amount | null;
  /**
   * Required, since it is upper-cased here as well as used to format the amount; the price may be
   * missing and goes to the formatter as it is.
   */
  currency: string;
}

/** A price with its currency's code. */
export const CustomOfferPrice = ({ price, currency }: CustomOfferPriceProps) => (
  <View style={styles.row}>
    <VText type="h6" bold>
      {formatFiatAmount(price, currency)}
    </VText>
    <VText type="l3">{currency.toUpperCase()}</VText>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'baseline', gap: 4 } });
