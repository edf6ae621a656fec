/*
 * Holds the form for proving a payment and sends it off. Formik keeps the values and checks them
 * against the deposit, ProofFields draws the inputs, and a submitted form is reduced to its
 * appendix and dispatched. Progress and refusals come back through the slice under the deposit's
 * id, and success comes back as a call to closeModal.
 */
import { Formik } from 'formik';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { AlertSection } from '@/ui/kit/AlertSection';
import { FormFields } from '@/ui/shared/fields/FormFields';
import type { FiatDeposit } from '../records';
import { submitAppendixForm } from './actions';
import { ProofFields } from './ProofFields';
import { emptyProof, pullAppendixData, validate } from './proofForm';
import { appendixDialogSlice } from './slice';

interface FiatDepositAppendixDialogProps {
  isOpened: boolean;
  closeModal(): void;
  fiatDeposit: FiatDeposit;
}

/** Asks how a deposit was paid. What was entered stays until the server has taken it. */
export function FiatDepositAppendixDialog({ isOpened, closeModal, fiatDeposit }: FiatDepositAppendixDialogProps) {
  const dispatch = useDispatch();
  const { id: fiatDepositId, currency } = fiatDeposit;
  const { appendixSubmitting, message } = useSelector(appendixDialogSlice.select);
  // Keyed by deposit, so a refusal of one deposit's proof does not show up in the dialog of
  // another.
  const refusal = message[fiatDepositId];
  // Formik wraps the dialog instead of sitting in its body, so closing the dialog leaves the
  // entered values alone for as long as this component stays mounted.
  return (
    <Formik
      initialValues={emptyProof}
      validate={form => validate(form, fiatDeposit)}
      validateOnBlur={false}
      onSubmit={form => {
        // Reached only when validate found no errors. The handler dispatches and returns without
        // waiting, so the confirm button is disabled by the slice's flag and not by Formik's own
        // submitting state.
        const appendix = pullAppendixData(form, fiatDeposit);
        dispatch(submitAppendixForm({ fiatDepositId, currency, appendix, submitSuccess: closeModal }));
      }}
    >
      {({ submitForm }) => (
        <ConfirmDialog
          testID="fiat-deposit-appendix"
          isOpened={isOpened}
          onClose={closeModal}
          title={translate('trade_submit_appendix')}
          confirmText={translate('button_submit')}
          cancelText={translate('DIALOGS_CLOSE')}
          disableConfirmButton={appendixSubmitting[fiatDepositId]}
          onConfirm={submitForm}
          body={
            <View style={{ gap: 16 }}>
              {refusal && (
                <View role="alert">
                  <AlertSection type="error" hideCloseBtn content={refusal} />
                </View>
              )}
              <FormFields>
                <ProofFields fiatDeposit={fiatDeposit} />
              </FormFields>
            </View>
          }
        />
      )}
    </Formik>
  );
}
