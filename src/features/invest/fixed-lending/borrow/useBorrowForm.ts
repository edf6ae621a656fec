/*
 * Keeps only what was typed in formik and derives the rest on each render: planFor joins the
 * values with prices, term and reserves, and planOf answers with interest, needed collateral and
 * sale price. Validation and sending each run planFor again, so the screen, the faults and the
 * request follow the same rules. Effects validate again when prices or the balance move, and drop
 * typed collateral when its coin changes.
 */
import { useFormik } from 'formik';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { normalizeAmountString } from '@/core/amounts';
import { useAmountBeforeLogin } from '@/navigation/location/useAmountBeforeLogin';
import { useBalance } from '../../coin-input';
import { createFixedLoan, setResetFormValue } from '../actions';
import { useFixedLending } from '../hooks';
import { useUnitPrice } from '../price';
import type { FixedLendingReserve } from '../records';
import { faultsOf } from './faultsOf';
import { type LoanValues, planOf } from './planOf';

interface Wanted {
  borrowed: FixedLendingReserve;
  standsOn: FixedLendingReserve;
  onDone(): void;
}

/** A loan as it is typed. The collateral follows the amount and the prices until somebody gives more. */
export function useBorrowForm({ borrowed, standsOn, onDone }: Wanted) {
  const dispatch = useDispatch();
  const { term } = useFixedLending();
  const typedBefore = useAmountBeforeLogin();
  const balance = useBalance(standsOn.currency);
  const prices = {
    borrowCurrencyPrice: useUnitPrice(borrowed.currency),
    collateralCurrencyPrice: useUnitPrice(standsOn.currency),
  };
  const planFor = (values: LoanValues) => planOf({ ...values, ...prices, term, borrowed, standsOn });
  const form = useFormik<LoanValues>({
    initialValues: { borrowAmount: typedBefore },
    validate: values => faultsOf(planFor(values), { borrowed, standsOn, balance }),
    onSubmit: values => {
      // The field may hold nothing or an amount that has since been raised, so the collateral sent
      // is the plan's and not the form's.
      const { amount, collateral } = planFor(values);
      if (!amount) return;
      const request = {
        borrow_currency: borrowed.currency,
        borrow_amount: amount,
        collateral_currency: standsOn.currency,
        collateral_amount: normalizeAmountString(collateral),
        term,
      };
      dispatch(createFixedLoan({ request, onSuccess: onDone }));
    },
  });
  const plan = planFor(form.values);
  // Prices move while somebody reads.
  useEffect(() => void form.validateForm(), [plan.needed, balance]);
  // An amount typed for one coin means nothing in another, so the collateral follows the loan
  // again.
  useEffect(() => void form.setFieldValue('collateralAmount', undefined), [standsOn.currency]);
  // A refusal is about what was sent: it goes when something else is typed, and with the form.
  useEffect(() => () => void dispatch(setResetFormValue()), [dispatch, form.values, term]);

  return {
    form,
    plan,
    balance,
    // The typed collateral stays in the values even while a higher one is shown, so it returns
    // once the loan is small enough.
    type: (borrowAmount: string) => void form.setValues({ ...form.values, borrowAmount, mayRise: true }),
    // Without mayRise, too little collateral stays as typed and faultsOf reports it.
    secure: (collateralAmount: string) => void form.setValues({ ...form.values, collateralAmount, mayRise: false }),
    isComplete: !!plan.amount && !!plan.needed && !!plan.collateral && Object.keys(form.errors).length === 0,
  };
}
