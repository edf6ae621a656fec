import { StyleSheet, View } from 'react-native';
import { PlainText } from '@/ui/classic/PlainText';
import { CurrencyAmount } from '@/ui/shared/CurrencyAmount';
import { mostOf } from '../../open-trade-form/tradeAmounts';
import type { OfferRecord } from '../../records';

interface OfferLimitRangeProps {
  offer: OfferRecord;
  /** Given a limit that was pressed: it becomes the amount. */
  onAmountChange(amount: string): void;
}

/** The least and the most that one trade can be about. */
export const OfferLimitRange = ({ offer, onAmountChange }: OfferLimitRangeProps) => {
  const { min_amount, coin_currency: coinCurrency } = offer;
  const limit = (amount: OfferRecord['min_amount']) => (
    <CurrencyAmount
      amount={amount}
      coinCurrency={coinCurrency}
      stripInsignificantZeros
      onClick={() => onAmountChange(String(amount))}
    />
  );
  return (
    <View style={styles.row}>
      {limit(min_amount)}
      <PlainText>-</PlainText>
      {limit(mostOf(offer))}
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 } });
