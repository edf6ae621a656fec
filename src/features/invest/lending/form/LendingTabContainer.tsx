/*
 * Holds the amount for one coin and one step in a Formik form, and decides what submitting it
 * does. Limits and amount together give the button's text and state, while poolFault adds errors
 * on the field. A logged-in user's submit dispatches a request; anybody else is sent to log in
 * with the amount kept. Once the store has a new request, the field is emptied.
 */
import { FormikProvider, useFormik } from 'formik';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIsLoggedIn } from '@/core/session';
import { useAmountBeforeLogin, useLoginWithAmount } from '@/navigation/location/useAmountBeforeLogin';
import type { LendingType } from '../records';
import { createLendingRequest, resetLendingForm } from './actions';
import { checkDisabledButton, getDisableButtonText } from './calculations';
import { EmptyCollateralView } from './EmptyCollateralView';
import { LendingTabView } from './LendingTabView';
import { poolFault } from './poolFault';
import { RepayWithCollateral } from './RepayWithCollateral';
import { lendingForm } from './slice';
import { useLimits } from './useLimits';

interface Props {
  currency: string;
  lendingType: LendingType;
  onSupplyClicked(): void;
}

/** What somebody enters for one coin and one step. It stays until the server has taken it. */
export function LendingTabContainer({ currency, lendingType, onSupplyClicked }: Props) {
  const dispatch = useDispatch();
  const typedBefore = useAmountBeforeLogin();
  const isUserLoggedIn = useIsLoggedIn();
  const { isSubmitted, lastRequestData } = useSelector(lendingForm.select);
  const limits = useLimits(currency);
  const form = useFormik({
    initialValues: { amount: typedBefore },
    // Why the button is dead stands on it; here is what it has no words for.
    validate: ({ amount }) => {
      const fault = isUserLoggedIn && poolFault(amount, lendingType, currency, limits);
      return fault ? { amount: fault } : {};
    },
    // Formik gets here only when validate returned no error.
    onSubmit({ amount }) {
      if (isUserLoggedIn) dispatch(createLendingRequest({ lending_type: lendingType, currency, amount }));
      else logIn();
    },
  });
  const { amount } = form.values;
  // Needs the form's amount, so it comes after the form; onSubmit uses it only later, when
  // somebody submits.
  const logIn = useLoginWithAmount(amount, { payload: { currency }, query: { type: lendingType } });
  // The work is in the cleanup, so the reset goes out when the container leaves, not when it
  // appears.
  useEffect(() => () => void dispatch(resetLendingForm()), [dispatch]);
  useEffect(() => {
    // Passing values also replaces the initial ones; a bare resetForm would bring back the amount
    // typed before login.
    if (lastRequestData) form.resetForm({ values: { amount: '' } });
  }, [lastRequestData?.ref]);

  // Stands after the hooks, whose order must not change. Guests still see the borrow form.
  if (lendingType === 'borrow' && isUserLoggedIn && limits.hasNoCollateral)
    return <EmptyCollateralView onSupplyClicked={onSupplyClicked} />;
  // One object feeds both the text and the disabled check, so the two judge the same facts.
  const entered = {
    ...limits,
    ...{ inputAmount: amount, lendingType, currency, isUserLoggedIn },
    reserveLimit: limits.reserve.supply_limit,
  };
  const view = (
    <FormikProvider value={form}>
      <LendingTabView
        {...{ currency, lendingType, limits, amount, isSubmitted }}
        onAmountChange={text => void form.setFieldValue('amount', text)}
        submitButtonText={getDisableButtonText(entered)}
        isDisableButton={checkDisabledButton(entered) || (isUserLoggedIn && !!form.errors.amount)}
        onSubmit={() => void form.submitForm()}
      />
    </FormikProvider>
  );
  // The choice appears only with a debt to repay and a deposit to sell; otherwise the wallet form
  // stands alone.
  const hasBoth = lendingType === 'repay' && limits.borrowedAmount > 0 && !!limits.position.deposits?.length;
  return hasBoth ? <RepayWithCollateral {...{ currency, limits }}>{view}</RepayWithCollateral> : view;
}
