import { useFormik } from 'formik';
import { useContext, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCoinAccount } from '@/core/accounts';
import { fetchFiatAccountByCurrency } from '@/core/accounts/actions';
import { normalizeAmountString, parseFloatAmount, toLowerCase, withdrawalTerms } from '@/core/amounts';
import { useLocationStateParams } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import type { FiatWithdrawalDetail } from '../records';
import { fetchCurrentFiatWithdrawal, fetchEstimatedFiatWithdrawalDurations } from './actions';
import { amountProblem } from './amountProblem';
import { BANK_TRANSFER } from './SwitchWithdrawalTypeView';
import { fiatWithdrawalWizard } from './slice';
import { useChosenAccount } from './useChosenAccount';

export interface WithdrawalForm {
  fiat_amount: string;
}
/** What is shown once more before it is sent. */
interface PreparedWithdrawal extends WithdrawalForm {
  account: FiatWithdrawalDetail;
}

/** What a confirmation page hands back was typed here before, but an address can be made up. */
const amountFrom = (given: unknown) => {
  const text = normalizeAmountString(String(given ?? ''));
  return parseFloatAmount(text) > 0 ? text : '';
};

/** The form for taking money out: amount, account, and what waits for the last look. */
export function useWithdrawalForm(currency: string) {
  const dispatch = useDispatch();
  const from = useLocationStateParams();
  const [withdrawalType, switchWithdrawalType] = useState(String(from.withdrawalType ?? BANK_TRANSFER));
  const available = useCoinAccount(currency)?.available_balance;
  const { account, chooseAccount } = useChosenAccount({ currency, withdrawalType });
  const least = withdrawalTerms(currency)?.min;
  const [prepared, setPrepared] = useState<PreparedWithdrawal>();
  const form = useFormik<WithdrawalForm>({
    initialValues: { fiat_amount: amountFrom(from.fiatAmount) },
    validate({ fiat_amount }) {
      const problem = amountProblem(fiat_amount, currency, available, least);
      return problem ? { fiat_amount: problem } : {};
    },
    onSubmit({ fiat_amount }) {
      if (!account) return;
      setPrepared({ fiat_amount: normalizeAmountString(fiat_amount), account });
      // One can have been made in another tab since the form was opened.
      dispatch(fetchCurrentFiatWithdrawal({ currency }));
    },
  });
  return {
    form,
    available,
    withdrawalType,
    switchWithdrawalType,
    account,
    chooseAccount,
    // An account that is gone meanwhile is not paid to: another one has to be chosen.
    prepared: prepared?.account.id === account?.id ? prepared : undefined,
    closeCheck: () => setPrepared(undefined),
    isUnderWay: useIsUnderWay(currency),
  };
}

/** Asks for everything that can change while nobody looks, first of all for a withdrawal that runs already. */
function useIsUnderWay(currency: string) {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    if (!isInFront) return;
    dispatch(fetchCurrentFiatWithdrawal({ currency }));
    dispatch(fetchFiatAccountByCurrency({ currency }));
    dispatch(fetchEstimatedFiatWithdrawalDurations({ currency, duration_format: 'text' }));
  }, [dispatch, currency, isInFront]);
  return toLowerCase(useSelector(fiatWithdrawalWizard.select).currentFiatWithdrawal?.currency) === currency;
}
