/*
 * Draws the wizard step that asks for the paying account. The selector reports each choice into
 * local state, and the button hands the latest one to the caller. When the bank turns out to have
 * no accounts of this user, the selector skips the button and submits "" by itself, so the
 * caller's handler can run without a press.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import type { FiatDepositForm } from '../records';
import { selectIsGeneratingFiatDeposit } from '../slice';
import { DepositStep } from '../wizard/DepositStep';
import { FiatBankAccountSelector } from './FiatBankAccountSelector';

type AccountId = NonNullable<FiatDepositForm['bank_account_id']>;

interface BankAccountStepProps {
  bankName: string;
  currency: string;
  /** Given "" for an account that was not named. */
  handleSubmitBankAccountId(id: AccountId): void;
}

/** From which of their accounts somebody pays: a payment from there is recognised sooner. */
export function BankAccountStep({ bankName, currency, handleSubmitBankAccountId }: BankAccountStepProps) {
  // Starts as "", and the button is not held back by that: pressing it before choosing submits "",
  // the same as having no account.
  const [chosen, setChosen] = useState<AccountId>('');
  return (
    <DepositStep
      testID="deposit-bank-account"
      currency={currency}
      step={1}
      nextStep={
        <Button
          fullWidth
          testID="btn-submit-bank-acount-id"
          title={translate('next')}
          loading={useSelector(selectIsGeneratingFiatDeposit)}
          onPress={() => handleSubmitBankAccountId(chosen)}
        />
      }
    >
      <FiatBankAccountSelector
        fromBankName={bankName}
        currency={currency}
        onSelectBankAccount={setChosen}
        submitEmptyData={() => handleSubmitBankAccountId('')}
      />
    </DepositStep>
  );
}
