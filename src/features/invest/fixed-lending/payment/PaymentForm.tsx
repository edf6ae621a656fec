/*
 * Draws the form for both kinds of payment; usePaymentForm holds the values, the checks and the
 * sending. Typed text and the balance shortcuts end in the same field, and each change moves the
 * sale price shown below. Only a repayment offers a deposit, when the balance is known and smaller
 * than the debt.
 */
import { FormikProvider } from 'formik';
import { exactly } from '@/core/amounts/decimals';
import { beforeValue, translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { AvailableBalanceView, CoinInputContainer, DepositPrompt, inCoin } from '../../coin-input';
import { useFixedLending } from '../hooks';
import type { LoanInfo } from '../loanInfo';
import { ClosingDistance } from '../price';
import type { Kind } from './kinds';
import { usePaymentForm } from './usePaymentForm';

/** Takes an amount for a loan, and shows where the sale of its collateral would be then. */
export function PaymentForm({ loan, kind }: { loan: Required<LoanInfo>; kind: Kind }) {
  const { isPaying } = useFixedLending();
  // The price is the one after the payment: repaying 500 of 1006 on 0.05 BTC at a threshold of 0.8
  // gives 506 / 0.04 = 12,650. With a faulty amount it is worked out as if nothing were typed.
  const { form, currency, balance, type, fill, liquidationPrice } = usePaymentForm(loan, kind);
  // An empty amount counts as no fault, so the button checks for it separately.
  const { amount } = form.values;
  return (
    <FormikProvider value={form}>
      <CoinInputContainer
        name="amount"
        label={translate('amount')}
        amount={amount}
        currency={currency}
        onChange={text => text !== amount && type(text)}
      />
      <AvailableBalanceView onPercentageClicked={(_, fraction) => fill(fraction)}>
        {`${beforeValue(translate('available'))}${inCoin(balance, currency)}`}
      </AvailableBalanceView>
      {kind === 'repay' && balance !== undefined && exactly(balance)?.lt(loan.totalDebt) && (
        <DepositPrompt currency={currency} balance={balance} />
      )}
      {liquidationPrice && (
        <ClosingDistance
          isRunning
          borrowCurrency={loan.borrowCurrency}
          collateralCurrency={loan.collateralCurrency}
          liquidationPrice={liquidationPrice}
        />
      )}
      <Button
        testID="pay-for-loan"
        takesEnter
        fullWidth
        title={translate(kind === 'repay' ? 'repay' : 'fixed_lending_add_collateral')}
        disabled={!amount || !!form.errors.amount}
        loading={isPaying}
        onPress={() => void form.submitForm()}
      />
    </FormikProvider>
  );
}
