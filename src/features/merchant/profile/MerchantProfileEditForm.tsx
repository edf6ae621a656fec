/*
 * Holds the formik form in which an owner changes the logo and the preferred ways to pay.
 * FormikProvider shares its values, so the fields need no props; what was entered goes to
 * onSubmit.
 */
import { FormikProvider, useFormik } from 'formik';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import type { PaymentMethod } from '../payment/records';
import { FormButtons } from '../shared';
import { Logo } from './Logo';
import { PreferredPaymentOptionsField } from './PreferredPaymentOptionsField';
import type { ProfileChanges } from './records';

interface Props {
  initialPreferredPaymentOptions: PaymentMethod[];
  submitting: boolean;
  onCancel(): void;
  onSubmit(changes: ProfileChanges): void;
}

export function MerchantProfileEditForm({ initialPreferredPaymentOptions, submitting, onCancel, onSubmit }: Props) {
  // The logo starts empty, not with the stored one: routine.ts leaves an empty logo_url out of the
  // request, so saving other changes keeps the old logo.
  const form = useFormik({
    initialValues: { logo_url: '', preferred_payment_options: initialPreferredPaymentOptions },
    onSubmit,
  });
  return (
    <FormikProvider value={form}>
      <View style={styles.form}>
        <Logo />
        <PreferredPaymentOptionsField />
        <FormButtons submitTitle={translate('buttonUpdate')} submitting={submitting} onCancel={onCancel} />
      </View>
    </FormikProvider>
  );
}

const styles = StyleSheet.create({ form: { gap: 24 } });
