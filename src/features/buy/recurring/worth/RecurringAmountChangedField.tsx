/*
 * Shows the difference between what a purchase is worth now and what was paid, as an amount and as
 * a percentage of the payment. Both amounts must be in `sourceCoin`, since they are subtracted
 * directly.
 */
import { StyleSheet, View } from 'react-native';
import {
  type Amount,
  displayCurrency,
  divide,
  formatFixedNumber,
  formatUniAmount,
  multiply,
  subtract,
} from '@/core/amounts';
import { beforeValue, inPercent, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';

interface Props {
  /** What was bought is worth so much now, in the money that it was paid with. */
  currentAmount: Amount;
  sourceAmount: Amount;
  sourceCoin: string;
}

/** What a schedule has gained or lost so far: "+5 USD (2.50%)". */
export function RecurringAmountChangedField({ currentAmount, sourceAmount, sourceCoin }: Props) {
  const change = subtract(currentAmount, sourceAmount);
  // With 200 spent and 205 now, the change is 5 and 5 × 100 / 200 gives 2.5. Nothing spent gives 0
  // instead of a division by zero.
  const percentage = Number(sourceAmount) ? divide(multiply(change, 100), sourceAmount) : 0;
  // No change at all counts as green.
  const color = Number(change) < 0 ? 'red500' : 'green500';
  return (
    <View style={styles.row} testID="recurring-buy-changed">
      <VText color="text500">{beforeValue(translate('changed'))}</VText>
      <VText align="right">
        <VText bold color={color}>
          {formatUniAmount(change, sourceCoin, { showPlusSign: true })}
        </VText>{' '}
        {displayCurrency(sourceCoin)} (
        <VText color={color}>{inPercent(formatFixedNumber(percentage, undefined))}</VText>)
      </VText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 16 },
});
