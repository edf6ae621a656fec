/*
 * Ties the account sheet to the shared slice: being open, being busy and the error text come from
 * the store, and closing and saving go out as actions. Saving passes onCreated along as the
 * callback, which the saga calls with the new id once the account is in the store.
 */
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { PaymentDetails } from '../../../bank-accounts/payment-details';
import { AccountSheet } from '../../account-form';
import { closeCreateDialog, createAccount } from './actions';
import { fiatBankAccountSlice } from './slice';

interface CreateAccountDialogProps {
  currency: string;
  /**
   * Shown in the title and passed to the sheet as the known bank_name, which is why the details
   * form below is told that the bank is known.
   */
  bankName: string;
  /** Whoever has just added an account pays from it. */
  onCreated(id: number): void;
}

/** Saves another account of the user's, from which they pay. */
export function CreateAccountDialog({ currency, bankName, onCreated }: CreateAccountDialogProps) {
  const dispatch = useDispatch();
  // One slice serves each mounted copy of this dialog, so two at a time would open together. An
  // error outlasts closing and is cleared by the next opening or saving.
  const { createAccountDialogOpen, submitting, errorMessage } = useSelector(fiatBankAccountSlice.select);
  return (
    <AccountSheet
      testID="create-bank-account"
      title={translate('fiat_deposit_add_account_at', { bankName })}
      isOpened={createAccountDialogOpen}
      currency={currency}
      paymentMethod="local_bank"
      known={{ bank_name: bankName }}
      submitting={submitting}
      onClose={() => dispatch(closeCreateDialog())}
      onSave={(payment_details, country_code) =>
        dispatch(createAccount({ payment_details, country_code, callback: onCreated }))
      }
    >
      {({ country_code }) => (
        <>
          {errorMessage && <AlertSection type="error" hideCloseBtn content={errorMessage} />}
          <PaymentDetails
            paymentMethod="local_bank"
            countryCode={country_code}
            side="sell"
            isInFiatDeposit
            isBankKnown
            disabled={submitting}
          />
        </>
      )}
    </AccountSheet>
  );
}
