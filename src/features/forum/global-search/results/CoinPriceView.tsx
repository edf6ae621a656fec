/*
 * Shows a spinner while a price is NOT_PRICED, and otherwise the formatted price on one line.
 */
import { StyleSheet, View } from 'react-native';
import { formatFiatAmount } from '@/core/amounts';
import { COLORS } from '@/ui/kit/config/colors';
import { Spin } from '@/ui/kit/Spin';
import { VText } from '@/ui/kit/VText';
import { NOT_PRICED } from '../records';

interface Props {
  coin: string;
  /**
   * Absent and NOT_PRICED differ: undefined means that no price is known and gives a dash, while
   * -1 means that one is still to come. Mixing them up would leave a row spinning or end its
   * waiting too early.
   */
  price?: number;
  currency: string;
}

const priceText = (price: number | undefined, coin: string, currency: string) =>
  formatFiatAmount(price, currency, {
    coinCurrency: coin,
    keepsFirstDigits: true,
    showDash: true, // a price that nobody knows is not 0
  });

/** What a coin costs, or that it is being worked out. */
export const CoinPriceView = ({ coin, price, currency }: Props) =>
  price === NOT_PRICED ? (
    <View style={styles.end}>
      <Spin size={24} color={COLORS.gray500} />
    </View>
  ) : (
    <VText bold size={12} align="right" numberOfLines={1}>
      {priceText(price, coin, currency)}
    </VText>
  );

const styles = StyleSheet.create({ end: { alignItems: 'flex-end' } });
