/*
 * Draws one side of an exchange as a row of up to three parts: icon, amount and currency. The
 * currency is there in any case, while the icon must be asked for and the amount can be switched
 * off.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Amount, displayCurrency, formatUniAmount } from '@/core/amounts';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { VText } from '@/ui/kit/VText';

export interface Shown {
  showIcon?: boolean;
  /**
   * TransactionInfo turns this off for a destination amount that isn't above 0, which leaves the
   * bare currency.
   */
  showAmount?: boolean;
}

interface Props extends Shown {
  amount: Amount;
  currency: string;
}

/** An amount with the currency that it is in. */
export const CurrencyView = memo(({ amount, currency, showIcon = false, showAmount = true }: Props) => (
  <View testID="vantorix-express-currency-view" style={styles.line}>
    {showIcon && <CoinIconWithText icon={currency.toLowerCase()} size={20} />}
    {showAmount && <VText bold>{formatUniAmount(amount, currency, { stripInsignificantZeros: true })}</VText>}
    <VText>{displayCurrency(currency)}</VText>
  </View>
));
// The arrow function inside memo has no name of its own, so it is given here for developer tools.
CurrencyView.displayName = 'CurrencyView';

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
