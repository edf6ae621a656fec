/*
 * Holds what the user has chosen so far and derives the step to show from it, instead of storing
 * the step itself. An amount leads to the methods, and a method leads either straight to an order
 * or first to a choice of bank account. Browser history and the page's own way back both go
 * through goBackTo, which undoes choices. The current deposit is fetched on mount and whenever the
 * currency changes.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { useOwnWayBack, useStepsInHistory } from '@/navigation';
import type { DepositOption } from '@/p2p/offers/deposit-method';
import { fetchCurrentFiatDeposit, suggestFiatDepositAmount } from '../actions';
import { DepositInputAmount } from '../amount/DepositInputAmount';
import { countryOfDeposit } from '../amount/depositFee';
import { BankAccountStep } from '../bank-accounts';
import { showBankAccounts } from '../bank-accounts/showBankAccounts';
import { fiatWalletDepositSlice } from '../slice';
import { MethodStep } from './MethodStep';
import { depositStep, type FiatDepositStep, type PreparedDeposit } from './preparedDeposit';
import { useDepositOrder } from './useDepositOrder';

interface DepositWizardProps {
  /** Lower case. */
  currency: string;
  /** From the page's address: nobody checked it yet. */
  amount?: string;
}

/**
 * The position counts: index plus one is the step number for the history and for going back.
 */
const STEPS: FiatDepositStep[] = ['input-amount', 'select-method', 'select-bank-account'];

/** Leads from an amount to a deposit that can be paid. Somebody who has one under way is led to that. */
export function DepositWizard({ currency, amount }: DepositWizardProps) {
  const dispatch = useDispatch();
  const currentUser = useCurrentUser();
  const country = countryOfDeposit(currency);
  const useVirtualDepositAccount = Boolean(useServerEnv('country_fiat_deposits')?.[country]?.use_virtual_account);
  const [prepared, prepare] = useState<PreparedDeposit>({});
  const [entered, enter] = useState<string>();
  const p2pFailed = useSelector(fiatWalletDepositSlice.select).suggestedAmount !== undefined;
  const step = depositStep({ ...prepared, p2pFailed });
  const order = useDepositOrder(currency);

  useEffect(() => void dispatch(fetchCurrentFiatDeposit({ currency })), [dispatch, currency]);

  // Going back drops what was chosen from that step on. From step 3 to 2 the amount stays and the
  // method goes; back to 1 clears both, and depositStep works out the step from what is left.
  const goBackTo = (number: number) =>
    prepare(({ fiatAmount, method }) =>
      number === 1 ? {} : { fiatAmount, method: number === 2 ? undefined : method },
    );
  const stepNumber = STEPS.indexOf(step) + 1;
  useStepsInHistory(stepNumber, goBackTo);
  useOwnWayBack(stepNumber > 1 ? () => goBackTo(stepNumber - 1) : undefined);

  const handleAmountInputted = (fiatAmount: string) =>
    new Promise<void>(resolve => {
      // Kept apart from prepared, which goBackTo(1) empties, so that the field still shows the
      // typed amount when the user comes back or the amount is not taken.
      enter(fiatAmount);
      // The promise resolves whether or not the amount is taken, so whoever awaits it is released.
      // Only a taken amount is stored in prepared.
      const callback = (isTaken: boolean) => {
        if (isTaken) prepare({ fiatAmount });
        resolve();
      };
      dispatch(suggestFiatDepositAmount({ fiatAmount, currency, callback }));
    });
  const { fiatAmount = '', method } = prepared;
  const chooseMethod = (chosen: DepositOption) => {
    // Some banks need an account to be picked first, and storing the method leads to that step.
    // Otherwise the order is made at once, with the option's own id as the bank account id.
    if (chosen.bank_name && showBankAccounts(chosen.bank_name)) prepare({ fiatAmount, method: chosen });
    else order(fiatAmount, chosen, chosen.id);
  };

  if (step === 'input-amount')
    return (
      <DepositInputAmount
        {...{ currency, currentUser, useVirtualDepositAccount, handleAmountInputted }}
        fiatAmount={entered ?? amount}
        // Whoever comes back to it wants to change it.
        isKnown={entered === undefined}
      />
    );
  if (step === 'select-bank-account' && method?.bank_name)
    return (
      <BankAccountStep
        bankName={method.bank_name}
        currency={currency}
        handleSubmitBankAccountId={id => order(fiatAmount, method, id)}
      />
    );
  // Catches every remaining case, including a bank account step whose method has no bank name.
  return <MethodStep {...{ currency, country, fiatAmount }} onSelect={chooseMethod} />;
}
