import { useServerEnv } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { Loading } from '@/ui/classic/Loading';
import type { DepositOption } from '../../deposit-method';
import { DepositInputAmount } from '../amount/DepositInputAmount';
import { countryOfDeposit } from '../amount/depositFee';
import { BankAccountStep, showBankAccounts } from '../bank-accounts';
import { MethodStep } from './MethodStep';
import { useDepositOrder } from './useDepositOrder';
import { useDepositUnderWay } from './useDepositUnderWay';
import { usePreparedDeposit } from './usePreparedDeposit';

interface DepositWizardProps {
  /** Lower case. */
  currency: string;
  /** From the page's address: nobody checked it yet. */
  amount?: string;
}

/** Leads from an amount to a deposit that can be paid. */
export function DepositWizard({ currency, amount }: DepositWizardProps) {
  const currentUser = useCurrentUser();
  const country = countryOfDeposit(currency);
  const useVirtualDepositAccount = Boolean(useServerEnv('country_fiat_deposits')?.[country]?.use_virtual_account);
  const { order, isOrdered } = useDepositOrder(currency);
  const isFree = useDepositUnderWay(currency);
  // A step that came into the history meanwhile would lead back from the deposit that is under way.
  const { step, entered, fiatAmount, method, ...prepared } = usePreparedDeposit(currency, isOrdered || !isFree);

  if (isOrdered || (step !== 'input-amount' && !isFree)) return <Loading />;
  if (step === 'input-amount')
    return (
      <DepositInputAmount
        {...{ currency, currentUser, useVirtualDepositAccount }}
        fiatAmount={entered ?? amount}
        // Whoever comes back to it wants to change it.
        isKnown={entered === undefined}
        handleAmountInputted={prepared.handleAmountInputted}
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
  const choose = (chosen: DepositOption) =>
    chosen.bank_name && showBankAccounts(chosen.bank_name) ? prepared.setMethod(chosen) : order(fiatAmount, chosen);
  return <MethodStep {...{ currency, country, fiatAmount }} onSelect={choose} />;
}
