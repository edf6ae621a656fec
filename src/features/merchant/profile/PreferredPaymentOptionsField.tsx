/*
 * Lets the owner pick several ways to pay. The choices come from the server's settings and their
 * labels from paymentMethodTranslations; the chosen codes go straight into formik's value, so the
 * field has to stand below a FormikProvider.
 */
import { useField } from 'formik';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { MultiSelect } from '@/ui/classic/MultiSelect';
import { PlainText } from '@/ui/classic/PlainText';
import type { PaymentMethod } from '../payment/records';
import { paymentMethodTranslations } from './paymentMethodTranslations';

/**
 * Has to match the key in the form's initialValues, since formik finds the value by it.
 */
const NAME = 'preferred_payment_options';

/** Which ways to pay a merchant likes; the exchange says which there are. */
export function PreferredPaymentOptionsField() {
  const [{ value }, { error, touched }, { setValue }] = useField<PaymentMethod[]>(NAME);
  // Without this setting the list is empty and there is nothing to pick. A code that has no words
  // gets an empty label.
  const acceptable = useServerEnv('merchant_profile_acceptable_payment_options', []) as PaymentMethod[];
  const labels = paymentMethodTranslations();
  return (
    <MultiSelect
      name={NAME}
      size="lg"
      label={`${translate('preferred_payment_options_field_label')} (${translate('optional')})`}
      help={<PlainText size={14}>{translate('preferred_payment_options_field_description')}</PlainText>}
      placeholder=""
      items={acceptable.map(code => ({ value: code, label: labels[code] ?? '' }))}
      value={value}
      onSelect={codes => void setValue(codes)}
      hasError={Boolean(touched && error)}
      message={error}
    />
  );
}
