import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { clearFlashMessages } from '@/core/flash/actions';
import { useOwnWayBack, useStepsInHistory } from '@/navigation';
import type { DepositOption } from '../../deposit-method';
import { suggestFiatDepositAmount } from '../actions';
import { fiatWalletDepositSlice } from '../slice';
import { depositStep, type FiatDepositStep, type PreparedDeposit } from './preparedDeposit';

const STEPS: FiatDepositStep[] = ['input-amount', 'select-method', 'select-bank-account'];

/** What was chosen so far, and the ways forth and back. Once `isOver`, no step stays in the browser's history. */
export function usePreparedDeposit(currency: string, isOver: boolean) {
  const dispatch = useDispatch();
  const [prepared, prepare] = useState<PreparedDeposit>({});
  /** Stays when somebody comes back to change it. */
  const [entered, enter] = useState<string>();
  const p2pFailed = useSelector(fiatWalletDepositSlice.select).suggestedAmount !== undefined;
  const step = depositStep({ ...prepared, p2pFailed });

  const goBackTo = (number: number) =>
    prepare(({ fiatAmount, method }) =>
      number === 1 ? {} : { fiatAmount, method: number === 2 ? undefined : method },
    );
  const stepNumber = isOver ? 1 : STEPS.indexOf(step) + 1;
  useStepsInHistory(stepNumber, goBackTo);
  useOwnWayBack(stepNumber > 1 ? () => goBackTo(stepNumber - 1) : undefined);

  return {
    step,
    entered,
    fiatAmount: prepared.fiatAmount ?? '',
    method: prepared.method,
    /** Resolves once the servers have said whether they can take it. */
    handleAmountInputted: (fiatAmount: string) =>
      new Promise<void>(resolve => {
        enter(fiatAmount);
        dispatch(clearFlashMessages()); // an earlier failure is over
        const callback = (isTaken: boolean) => {
          if (isTaken) prepare({ fiatAmount });
          resolve();
        };
        dispatch(suggestFiatDepositAmount({ fiatAmount, currency, callback }));
      }),
    setMethod: (method: DepositOption) => prepare(({ fiatAmount }) => ({ fiatAmount, method })),
  };
}
