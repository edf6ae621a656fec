import { StyleSheet, View } from 'react-native';
import { type Amount, displayCurrency } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { useIsLoggedIn } from '@/core/session';
import { beforeValue, translate, withColon } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { coinText } from '../position';
import type { AmountField } from './constants';
import { TokenAmountInput } from './TokenAmountInput';

export interface TokenProps {
  name: 'token0' | 'token1';
  inputName: AmountField;
  coin: string;
  value: string;
  /** What the user has of it. */
  maxAmount?: Amount;
  maxPrecisions: number;
  /** The price has left the range on this coin's side: the pool takes none of it. */
  disabled: boolean;
  onAmountChange(text: string): void;
  onMax(): void;
}

/** How much of one coin goes into the pool. */
export function Token(props: TokenProps) {
  const { coin, value, maxAmount } = props;
  const isLoggedIn = useIsLoggedIn();
  const isTooMuch = isTooMuchFor(value, maxAmount);
  return (
    <View style={styles.token}>
      <TokenAmountInput
        {...props}
        label={withColon(translate('amount_of_coin', { coinName: displayCurrency(coin) }))}
        message={isTooMuch && translate('pool_not_enough', { coin: displayCurrency(coin) })}
      />
      {isLoggedIn && maxAmount !== undefined && (
        <VText testID="maximum-info" color="text600">
          {beforeValue(translate('account_balance'))}
          <VText testID="coin-amount" bold color="primaryA">
            {coinText(maxAmount, coin)}
          </VText>
        </VText>
      )}
    </View>
  );
}

/** A balance that isn't known is no reason to stop anybody. */
export const isTooMuchFor = (value: string, balance?: Amount) =>
  balance !== undefined && !!exactly(value)?.gt(exactly(balance) ?? 0);

const styles = StyleSheet.create({ token: { gap: 6 } });
