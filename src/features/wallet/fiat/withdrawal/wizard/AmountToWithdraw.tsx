/*
 * Draws the amount field of the withdrawal form, with the available balance below it. Value and
 * errors live in Formik's context under `fiat_amount`, so it has to stand inside a
 * `FormikProvider`. Submitting from the keyboard submits that whole form.
 */
import { useFormikContext } from 'formik';
import { type Amount, formatFiatAmount } from '@/core/amounts';
import { CURRENCY_PRECISION } from '@/core/env/globals';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { CoinAmount } from '../../../dashboard/amount-input';
import type { WithdrawalForm } from './useWithdrawalForm';

interface AmountToWithdrawProps {
  /**
   * The precision is looked up in upper case, so `vnd` finds `VND`; a currency that isn't listed
   * gets 2 decimals.
   */
  currency: string;
  /** Nothing while it is not known. */
  available?: Amount;
}

/** How much leaves the wallet. "Max" is all of it, to the last digit. */
export function AmountToWithdraw({ currency, available }: AmountToWithdrawProps) {
  const { errors, touched, submitForm } = useFormikContext<WithdrawalForm>();
  // Formik can have an error for a field nobody has visited yet. It stays hidden until the field
  // is touched, which a submit does as well.
  const problem = touched.fiat_amount ? errors.fiat_amount : undefined;
  return (
    <Card style={{ gap: 4 }}>
      <CoinAmount
        isWithdrawal
        showMaxButton
        size="lg"
        name="fiat_amount"
        inputTestID="fiat-amount"
        label={translate('fiat_withdrawal_how_much')}
        coinCurrency={currency}
        withdrawalFee={0}
        maxPrecisions={CURRENCY_PRECISION[currency.toUpperCase()] ?? 2}
        hasError={problem !== undefined}
        message={problem}
        onSubmitEditing={() => void submitForm()}
      />
      {available !== undefined && (
        <VText type="l4" color="text500">
          {translate('fiat_withdrawal_available', {
            amount: formatFiatAmount(available, currency, { unitFormat: 'unit' }),
          })}
        </VText>
      )}
    </Card>
  );
}
