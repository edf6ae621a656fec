/*
 * Takes the amount to send, and shows the available balance and a rough worth in the user's
 * currency beside it. The amount lives in the Formik form, where the field is bound by name and
 * InOwnMoney reads it back, so the worth follows each change. Balance and network come in through
 * the props and go on to the balance line and the limits dialog.
 */
import { useFormikContext } from 'formik';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { convertCoinAmountToFiatAmount } from '@/core/accounts';
import { formatFiatAmount, toUpperCase } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { translate, withColon } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { CoinAmount } from '../../../dashboard/amount-input';
import { CoinWithdrawalLimitsDialog } from '../dialogs';
import { digitsOf } from '../form/sendingOf';
import type { WithdrawalValues } from '../form/values';
import { AvailableBalance } from '../screens/AvailableBalance';
import type { ModeFormProps } from './props';

/** How much the receiver gets. "Max" leaves the fee and nothing else. */
export function CoinAmountForm({ coinCurrency, faults, ...sending }: ModeFormProps) {
  // An error is marked only once the field was touched, though its message is handed over before
  // that. The field is locked during submission, and the keyboard's submit key sends the whole
  // form.
  const { touched, isSubmitting, handleSubmit } = useFormikContext<WithdrawalValues>();
  // The limits dialog is mounted only while this is true, so it starts afresh each time the info
  // icon is pressed.
  const [explainsLimits, setExplainsLimits] = useState(false);
  // An undefined balance means not known, which differs from zero: the "Max" button and the
  // balance line are then both left out, while a balance of zero shows them.
  const { availableWithdrawableBalance, selectedCoinLayer } = sending;
  return (
    <Card>
      <CoinAmount
        id="coin_amount"
        name="coin_amount"
        inputTestID="coin-amount-input"
        size="lg"
        required
        label={
          <View style={styles.label}>
            <VText type="l3" bold>
              {withColon(translate('amount'))}
            </VText>
            <Icon
              icon="info"
              color="secondary-light"
              accessibilityLabel={translate('withdrawal_limits')}
              onClick={() => setExplainsLimits(true)}
            />
          </View>
        }
        coinCurrency={coinCurrency}
        maxPrecisions={coinCurrency.includes('artuvo') ? 0 : digitsOf(coinCurrency)}
        showMaxButton={availableWithdrawableBalance !== undefined}
        maxAmount={availableWithdrawableBalance}
        disabled={isSubmitting}
        hasError={!!touched.coin_amount && !!faults.coin_amount}
        message={faults.coin_amount}
        onSubmitEditing={() => handleSubmit()}
      />
      <View style={styles.notes}>
        {availableWithdrawableBalance !== undefined && (
          <AvailableBalance {...{ coinCurrency, availableWithdrawableBalance }} />
        )}
        <InOwnMoney coinCurrency={coinCurrency} />
      </View>
      {explainsLimits && (
        <CoinWithdrawalLimitsDialog onClose={() => setExplainsLimits(false)} {...{ coinCurrency, selectedCoinLayer }} />
      )}
    </Card>
  );
}

/** About what it is worth; nothing while no price is known. */
function InOwnMoney({ coinCurrency }: Pick<ModeFormProps, 'coinCurrency'>) {
  const { coin_amount } = useFormikContext<WithdrawalValues>().values;
  // The empty default covers the time in which the server has named no currency.
  const money = toUpperCase(useServerEnv('current_currency', ''));
  const worth = convertCoinAmountToFiatAmount(coin_amount, coinCurrency, money);
  // Catches zero and NaN as well as a missing result, so an empty or unpriced amount never shows
  // as "≈ 0".
  if (!worth) return null;
  return (
    <VText type="l5" color="text500">
      {`≈ ${formatFiatAmount(worth, money, { unitFormat: 'unit' })}`}
    </VText>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  notes: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8, marginTop: 6 },
});
