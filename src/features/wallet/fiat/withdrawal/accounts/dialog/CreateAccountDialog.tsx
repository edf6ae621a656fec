import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Amount } from '@/core/amounts';
import { translate } from '@/i18n';
import { AccountSheet } from '../../../account-form';
import type { FiatWithdrawal, WithdrawalDetails } from '../../records';
import type { AccountKind } from '../actions';
import { closeCreateDialog, createAccount, updateWithdrawalDetails } from './actions';
import { CreateAccountBody } from './CreateAccountBody';
import { FastestBanks } from './FastestBanks';
import { fiatWithdrawalCreateAccountDialog } from './slice';

export interface CreateAccountDialogProps extends AccountKind {
  isOpened: boolean;
  /** Still to be withdrawn once the account is confirmed. */
  fiatAmount?: Amount;
  /** One that was made already: it is sent to the new account. */
  fiatWithdrawal?: FiatWithdrawal;
}

/** Saves an account of the user's, to which they are paid out. */
export function CreateAccountDialog({ isOpened, fiatAmount, fiatWithdrawal, ...kind }: CreateAccountDialogProps) {
  const dispatch = useDispatch();
  const { submitting, errorMessage } = useSelector(fiatWithdrawalCreateAccountDialog.select);
  const { currency, withdrawalType } = kind;
  // Who leaves in the middle of it does not find it open on another page.
  useEffect(() => () => void dispatch(closeCreateDialog()), [dispatch]);
  const save = (account: WithdrawalDetails) => {
    const details = { ...account, payment_method: withdrawalType };
    dispatch(
      fiatWithdrawal
        ? updateWithdrawalDetails({
            fiatWithdrawalId: fiatWithdrawal.id,
            withdrawalDetails: { currency, withdrawal_details: details },
            fiatAmount,
          })
        : createAccount({ fiatWithdrawalDetail: { currency, fiat_withdrawal_details: details }, fiatAmount }),
    );
  };
  return (
    <AccountSheet
      testID="fiat-withdrawal-account"
      title={translate(fiatWithdrawal ? 'history_change_account' : 'fiat_withdrawal_add_new_account')}
      {...{ isOpened, currency, submitting }}
      paymentMethod={withdrawalType}
      known={fiatWithdrawal?.withdrawal_details}
      onClose={() => dispatch(closeCreateDialog())}
      onSave={save}
    >
      {values => (
        <>
          <CreateAccountBody {...{ values, errorMessage, submitting }} paymentMethod={withdrawalType} />
          <FastestBanks {...kind} />
        </>
      )}
    </AccountSheet>
  );
}
