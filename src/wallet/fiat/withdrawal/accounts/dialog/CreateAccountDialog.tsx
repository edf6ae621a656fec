/*
 * Asks for the account to which a user is paid out, and serves two purposes with one form: adding
 * an account, or changing the one of an existing withdrawal. Whether fiatWithdrawal is given
 * decides the title, the initial values and the action that is dispatched. Progress and errors
 * come back through the dialog's slice, while the parent decides by isOpened whether the sheet is
 * shown.
 */
import { Formik } from 'formik';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { Amount } from '@/core/amounts';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { Button } from '@/ui/kit/Button';
import type { FiatWithdrawal } from '../../records';
import type { AccountKind } from '../actions';
import { type AccountForm, detailsOf, formOf, problemsOf } from './accountForm';
import { closeCreateDialog, createAccount, updateWithdrawalDetails } from './actions';
import { CreateAccountBody } from './CreateAccountBody';
import { FastestBanks } from './FastestBanks';
import { fiatWithdrawalCreateAccountDialog } from './slice';

export interface CreateAccountDialogProps extends AccountKind {
  isOpened: boolean;
  /**
   * Accompanies a newly created account. When fiatWithdrawal is given, that withdrawal's own
   * fiat_amount is sent instead.
   */
  fiatAmount?: Amount;
  /** One that was made already: it is sent to the new account. */
  fiatWithdrawal?: FiatWithdrawal;
}

/** Saves an account of the user's, to which they are paid out. */
export function CreateAccountDialog({ isOpened, fiatAmount, fiatWithdrawal, ...kind }: CreateAccountDialogProps) {
  const dispatch = useDispatch();
  const { submitting, errorMessage } = useSelector(fiatWithdrawalCreateAccountDialog.select);
  // The rest of kind is still passed on whole, to formOf and to FastestBanks.
  const { currency, withdrawalType } = kind;
  const save = (form: AccountForm) => {
    // Puts payment_method back, which formOf had taken out of the known details, and brings the
    // account number into its plain form.
    const details = detailsOf(form, withdrawalType);
    // The two actions name the details differently: withdrawal_details for a withdrawal that
    // exists, fiat_withdrawal_details for a new account.
    dispatch(
      fiatWithdrawal
        ? updateWithdrawalDetails({
            fiatWithdrawalId: fiatWithdrawal.id,
            withdrawalDetails: { currency, withdrawal_details: details },
            fiatAmount: fiatWithdrawal.fiat_amount,
          })
        : createAccount({ fiatWithdrawalDetail: { currency, fiat_withdrawal_details: details }, fiatAmount }),
    );
  };
  // A press beside the sheet does not close it, so a half-filled form is not lost that way.
  // Closing only dispatches, and the sheet follows once isOpened changes. The form validates
  // details nested under payment_details; problemsOf returns an empty object when there are none,
  // which is what lets Formik call save.
  return (
    <BottomSheet
      ref={useSheet(isOpened)}
      testID="fiat-withdrawal-account"
      title={translate(fiatWithdrawal ? 'history_change_account' : 'fiat_withdrawal_add_new_account')}
      scroll
      backDropClosable={false}
      animation={!isTestEnv}
      onClose={() => dispatch(closeCreateDialog())}
    >
      <Formik
        initialValues={formOf(kind, fiatWithdrawal?.withdrawal_details)}
        validate={form => problemsOf(form, withdrawalType)}
        validateOnBlur={false}
        onSubmit={save}
      >
        {({ values, submitForm }) => (
          <View style={styles.form}>
            <CreateAccountBody {...{ values, errorMessage, submitting }} paymentMethod={withdrawalType} />
            <FastestBanks {...kind} />
            <Button
              fullWidth
              testID="btn-save-withdrawal-account"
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
