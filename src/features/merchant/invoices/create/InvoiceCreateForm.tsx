/*
 * Collects an invoice's payer, amount and description as text, and has faultsOf check them before
 * onSubmit gets them. The values go up as typed, outer spaces included, so trimming is left to the
 * caller. Nothing here resets the form after sending, so a refused invoice can be corrected and
 * sent again.
 */
import { FormikProvider, useFormik } from 'formik';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { emailRegex } from '@/core/session';
import { translate } from '@/i18n';
import { FormFields } from '@/ui/shared/fields/FormFields';
import { FormButtons, UsdtField, WordsField } from '../../shared';
import { merchantInvoiceCreate } from './slice';

export interface InvoiceValues {
  amount: string;
  description: string;
  emailOrUsername: string;
}

interface Props {
  onCancel(): void;
  onSubmit(values: InvoiceValues): void;
}

/**
 * Each key names the field at which its message appears. Formik submits only when the object comes
 * back empty; the description is optional and goes unchecked.
 */
function faultsOf({ amount, emailOrUsername }: InvoiceValues) {
  const faults: Partial<InvoiceValues> = {};
  // The comparison is negated so that NaN is caught too: 'abc' gives NaN and an empty field gives
  // 0, and neither is above 0, while '18.5' passes.
  if (!(Number(amount) > 0)) faults.amount = translate('merchant_amount_missing');
  const payer = emailOrUsername.trim();
  if (!payer) faults.emailOrUsername = translate('merchant_invoice_payer_missing');
  else if (payer.includes('@') && !emailRegex.test(payer)) faults.emailOrUsername = translate('account_invalid_email');
  return faults;
}

export function InvoiceCreateForm({ onCancel, onSubmit }: Props) {
  const { submitting } = useSelector(merchantInvoiceCreate.select);
  const form = useFormik<InvoiceValues>({
    initialValues: { amount: '', description: '', emailOrUsername: '' },
    validate: faultsOf,
    onSubmit,
  });
  return (
    <FormikProvider value={form}>
      <FormFields>
        <View style={styles.form}>
          <WordsField
            name="emailOrUsername"
            size="lg"
            inputMode="email"
            autoCapitalize="none"
            label={translate('merchant_invoice_payer')}
          />
          <UsdtField name="amount" label={translate('amount')} />
          <WordsField
            name="description"
            multiline
            numberOfLines={3}
            label={translate('merchant_invoice_description')}
          />
          <FormButtons
            testID="send-invoice"
            submitTitle={translate('merchant_send_invoice')}
            {...{ submitting, onCancel }}
          />
        </View>
      </FormFields>
    </FormikProvider>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
