/*
 * Collects the details of a bank account in a bottom sheet and dispatches them to be saved. The
 * currency decides the country, and the country decides which fields are asked for and how they
 * are checked. Whether the sheet is open, whether a save is running and what went wrong all come
 * from the bank account slice; Formik keeps only what is typed.
 */
import { Formik } from 'formik';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { accountFieldsOf, accountProblems, plainAccountNumber } from '@/core/payment-accounts';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { AlertSection } from '@/ui/kit/AlertSection';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { Button } from '@/ui/kit/Button';
import { countryOfDeposit } from '../amount/depositFee';
import { AccountDetails } from './AccountDetails';
import { closeCreateDialog, createAccount } from './actions';
import { fiatBankAccountSlice } from './slice';

interface CreateAccountDialogProps {
  currency: string;
  bankName: string;
  /** Whoever has just added an account pays from it. */
  onCreated(id: number): void;
}

type Details = Record<string, string>;

/** Saves another account of the user's, from which they pay. */
export function CreateAccountDialog({ currency, bankName, onCreated }: CreateAccountDialogProps) {
  const dispatch = useDispatch();
  const { createAccountDialogOpen, submitting, errorMessage } = useSelector(fiatBankAccountSlice.select);
  const sheet = useSheet(createAccountDialogOpen);
  // Becomes '' when no country is known for the currency; the fields, the checks and the saved
  // account all use this same value.
  const country_code = countryOfDeposit(currency);
  // Its bank is known already.
  const fields = accountFieldsOf('local_bank', country_code).filter(field => field !== 'bank_name');

  // The number is taken out of the details so that only its plain form is sent. The default ''
  // covers a country whose fields include no account number.
  const save = ({ bank_account_number = '', ...details }: Details) => {
    // The bank name is put back here because its field was filtered out of the form. It follows
    // the spread, so the name from the props wins.
    const payment_details = {
      ...details,
      bank_name: bankName,
      bank_account_number: plainAccountNumber(bank_account_number),
    };
    // Nothing is returned to Formik, which therefore does not know when the request ends. The
    // button's loading state follows submitting from the slice instead, and onCreated travels
    // along as the callback.
    dispatch(createAccount({ payment_details, country_code, callback: onCreated }));
  };
  return (
    <BottomSheet
      ref={sheet}
      testID="create-bank-account"
      title={translate('fiat_deposit_add_account_at', { bankName })}
      animation={!isTestEnv}
      onClose={() => dispatch(closeCreateDialog())}
    >
      <Formik
        initialValues={Object.fromEntries(fields.map(field => [field, '']))}
        validate={values => accountProblems(fields, values, country_code)}
        validateOnBlur={false}
        onSubmit={save}
      >
        {({ submitForm }) => (
          <View style={styles.form}>
            {errorMessage && <AlertSection type="error" hideCloseBtn content={errorMessage} />}
            <AccountDetails fields={fields} countryCode={country_code} bankName={bankName} />
            <Button
              fullWidth
              testID="btn-save-bank-account"
              title={translate('buttonUpdate')}
              loading={submitting}
              onPress={() => void submitForm()}
            />
          </View>
        )}
      </Formik>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
