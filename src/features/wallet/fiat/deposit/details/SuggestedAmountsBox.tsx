/*
 * Offers a half and a quarter of a deposit's amount as buttons, and a press asks for the same
 * deposit to be opened again with that amount. The choices are worked out on each render from the
 * deposit and the user's limits.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { divide, formatFiatAmount, parseFloatAmount, toLowerCase, withPrecision } from '@/core/amounts';
import { useCurrentUser } from '@/core/session';
import { translate, withSpace } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { fiatDepositLimits } from '../calculateFiatDepositAmount';
import type { FiatDeposit } from '../records';
import { reduceAmountFiatDeposit } from './actions';

/** A payment that never arrived was perhaps more than the user's bank lets go: smaller ones to try. */
export function SuggestedAmountsBox({ fiatDeposit }: { fiatDeposit: FiatDeposit }) {
  const dispatch = useDispatch();
  const { fiat_amount, currency } = fiatDeposit;
  // Without a lower limit, 0 is taken, so that only the amount > 0 check counts.
  const { min = 0 } = fiatDepositLimits({ fiatCurrency: toLowerCase(currency), currentUser: useCurrentUser() });
  // Of 2,000,000 this makes 1,000,000 and 500,000; with a minimum of 600,000 only the first stays.
  const amounts = [2, 4]
    .map(part => withPrecision(divide(fiat_amount, part), 0))
    .filter(amount => amount > 0 && amount >= parseFloatAmount(min));
  // Leaves only after the hooks above have run, as React needs them in the same order on each
  // render.
  if (amounts.length === 0) return null;
  return (
    <Card testID="suggested-amounts">
      <VText title={withSpace(translate('fiat_deposit_try_less'))} />
      <View style={styles.amounts}>
        {amounts.map(fiatAmount => (
          <Button
            key={fiatAmount}
            type="light"
            size="small"
            title={formatFiatAmount(fiatAmount, currency, { unitFormat: 'unit' })}
            onPress={() => dispatch(reduceAmountFiatDeposit({ fiatDeposit, fiatAmount }))}
          />
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ amounts: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 } });
