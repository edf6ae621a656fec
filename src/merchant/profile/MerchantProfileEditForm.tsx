/*
 * Lets a merchant edit the profile and hands the values to the caller on submit. Formik holds the
 * values, and its provider lets the fields below find their own by name, so nothing is passed to
 * them as props. The caller does the saving and says through a prop when it is running.
 */
import { FormikProvider, useFormik } from 'formik';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VButton } from '@/ui/components/VButton';
import type { PaymentMethod } from '../payment/records';
import { Logo } from './Logo';
import { PreferredPaymentOptionsField } from './PreferredPaymentOptionsField';
import type { ProfileChanges } from './records';

interface Props {
  /**
   * Read as the form's starting value: Formik does not reset to a later list here, so the profile
   * has to be known before this form is first shown.
   */
  initialPreferredPaymentOptions: PaymentMethod[];
  submitting: boolean;
  onCancel(): void;
  onSubmit(changes: ProfileChanges): void;
}

export function MerchantProfileEditForm({ initialPreferredPaymentOptions, submitting, onCancel, onSubmit }: Props) {
  const form = useFormik({
    initialValues: { logo_url: '', preferred_payment_options: initialPreferredPaymentOptions },
    onSubmit,
  });
  return (
    <FormikProvider value={form}>
      <View style={styles.form}>
        <Logo />
        <PreferredPaymentOptionsField />
        <View style={styles.buttons}>
          <View style={styles.button}>
            <VButton block size="md" variant="tertiary" outline onClick={onCancel}>
              {translate('cancel')}
            </VButton>
          </View>
          <View style={styles.button}>
            <VButton block size="md" variant="primary" loading={submitting} onClick={() => void form.submitForm()}>
              {translate('buttonUpdate')}
            </VButton>
          </View>
        </View>
      </View>
    </FormikProvider>
  );
}

const styles = StyleSheet.create({
  form: { gap: 24 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
