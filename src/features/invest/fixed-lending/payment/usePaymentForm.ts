import { useFormik } from 'formik';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { multiply, normalizeAmountString, withPrecision } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { translate } from '@/i18n';
import { amountFault, digitsOf, useBalance } from '../../coin-input';
import type { LoanInfo } from '../loanInfo';
import { liquidationPriceOf } from '../terms';
import { type Kind, kinds } from './kinds';

export function usePaymentForm(loan: Required<LoanInfo>, kind: Kind) {
  const dispatch = useDispatch();
  const { action, currencyOf, mostOf, paidOf } = kinds[kind];
  const currency = currencyOf(loan);
  const balance = useBalance(currency);
  const most = mostOf(loan);

  const faultOf = (amount: string) => {
    if (!amount) return;
    if (balance !== undefined && exactly(normalizeAmountString(amount))?.gt(balance))
      return translate('lending_insufficient_balance');
    return amountFault(amount, currency, most);
  };
  const form = useFormik({
    initialValues: { amount: '' },
    validate: ({ amount }) => {
      const fault = faultOf(amount);
      return fault ? { amount: fault } : {};
    },
    onSubmit: ({ amount }) => {
      const payment = { ref: loan.ref, amount: normalizeAmountString(amount), onSuccess: () => form.resetForm() };
      if (amount) dispatch(action(payment));
    },
  });
  // A balance that arrives late, or a debt that was paid elsewhere.
  useEffect(() => void form.validateForm(), [balance, most]);
  const type = (amount: string) => void form.setFieldValue('amount', amount);

  return {
    form,
    currency,
    balance,
    type,
    /** All of it is taken as it stands: a calculated number may end in a digit more than there is. */
    fill(fraction: number) {
      const isCovered = most !== undefined && exactly(balance)?.gt(most);
      const whole = (isCovered ? most : balance) ?? 0;
      const part = fraction === 1 ? whole : withPrecision(multiply(whole, fraction), digitsOf(currency));
      type(exactly(part)?.toFixed() ?? '');
    },
    /** With the typed amount. Who pays everything has none afterwards: today's holds until they have paid. */
    liquidationPrice:
      liquidationPriceOf({
        ...paidOf(loan, form.errors.amount ? '' : form.values.amount),
        threshold: loan.liquidationThreshold,
        digits: digitsOf(loan.borrowCurrency),
      })?.toFixed() ?? loan.liquidationPrice,
  };
}
