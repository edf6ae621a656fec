/*
 * Lists what several amounts of one currency are worth in another, multiplying each by the given
 * rate.
 */
import { StyleSheet, View } from 'react-native';
import { formatCoinAmount, formatCurrency, multiply } from '@/core/amounts';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

interface Props {
  from: string;
  to: string;
  /**
   * Each amount is also the key of its line, so no amount may occur twice.
   */
  amounts: number[];
  /**
   * Price of one unit of "from", counted in "to". With a rate of 1000, an amount of 0.5 gives 500.
   */
  rate: number;
  /**
   * Precision for the converted amount, not for the amount it starts from.
   */
  decimals: number;
}

/** A little money is still some Bitcoin, and never 0. */
const inFull = (amount: number, currency: string, precision: number) =>
  formatCoinAmount(amount, currency, { precision, recalculatePrecicionIfZero: true });

/** "0.1 BTC is 165,230,000.00 in VND", one line an amount. */
export const ConversionList = ({ from, to, amounts, rate, decimals }: Props) => (
  <View style={styles.list}>
    <VText heading={3} size={20} bold color="primaryA">
      {translate('popular_conversion_sub_head', { from, to })}
    </VText>
    {amounts.map(amount => (
      <VText key={amount}>
        <VText bold>{formatCurrency(amount)}</VText>
        {` ${from} is `}
        <VText bold>{inFull(multiply(amount, rate), to, decimals)}</VText>
        {` in ${to}`}
      </VText>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { flex: 1, gap: 12, padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
});
