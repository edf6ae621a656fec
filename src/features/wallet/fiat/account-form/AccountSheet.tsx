/*
 * Wraps a Formik form in a bottom sheet whose fields the caller draws from the current values. The
 * payment method and the chosen country decide which details are checked. A press on the button
 * makes Formik validate, and only a form without problems reaches onSave, its details already in
 * the form that the servers keep. Sending is left to the caller, who reports it back through
 * submitting.
 */
import { Formik } from 'formik';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { Button } from '@/ui/kit/Button';
import { FormFields } from '@/ui/shared/fields/FormFields';
import { type AccountDetails, type AccountForm, detailsOf, formOf, problemsOf } from './accountForm';

interface AccountSheetProps {
  isOpened: boolean;
  title: string;
  /**
   * Used for the start values only. Formik does not take over new ones while it is mounted, so
   * another currency or other known details need a fresh mount to show.
   */
  currency: string;
  paymentMethod: string;
  /** What the form begins with. */
  known?: AccountDetails;
  submitting: boolean;
  /**
   * The country code comes separately because the form keeps it beside the details, not among
   * them.
   */
  onSave(details: AccountDetails, countryCode: string): void;
  onClose(): void;
  /** The fields. */
  children(form: AccountForm): ReactNode;
  testID: string;
}

/** Asks for a bank account of the user's. What was typed stays until the servers have taken it. */
export const AccountSheet = ({ currency, paymentMethod, known, submitting, ...props }: AccountSheetProps) => (
  <BottomSheet
    ref={useSheet(props.isOpened)}
    testID={props.testID}
    title={props.title}
    scroll
    backDropClosable={false}
    animation={!isTestEnv}
    onClose={props.onClose}
  >
    <Formik
      initialValues={formOf(currency, known)}
      validate={form => problemsOf(form, paymentMethod)}
      validateOnBlur={false}
      onSubmit={form => props.onSave(detailsOf(form), form.country_code)}
    >
      {({ values, submitForm }) => (
        <FormFields>
          <View style={styles.form}>
            {props.children(values)}
            <Button
              fullWidth
              testID="btn-save-account"
              title={translate('buttonUpdate')}
              loading={submitting}
              onPress={() => void submitForm()}
            />
          </View>
        </FormFields>
      )}
    </Formik>
  </BottomSheet>
);

const styles = StyleSheet.create({ form: { gap: 16 } });
