/*
 * A multiple choice of payment methods bound to the surrounding Formik form. The server's settings
 * give the codes on offer, a translation table gives their labels, and each selection is written
 * straight back to the form.
 */
import { useField } from 'formik';
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { MultiSelect } from '@/ui/atoms/MultiSelect';
import { FieldLabel } from '@/ui/components/FieldLabel';
import { PlainText } from '@/ui/components/PlainText';
import type { PaymentMethod } from '../payment/records';
import { paymentMethodTranslations } from './paymentMethodTranslations';

/**
 * Has to equal the key in the form's initialValues; under another name the field would find no
 * value there.
 */
const NAME = 'preferred_payment_options';

/** Which ways to pay a merchant likes; the exchange says which there are. */
export function PreferredPaymentOptionsField() {
  const [{ value }, { error, touched }, { setValue }] = useField<PaymentMethod[]>(NAME);
  // The settings are not typed as payment methods, hence the cast. Without the setting the list is
  // empty and there is nothing to choose.
  const acceptable = useServerEnv('merchant_profile_acceptable_payment_options', []) as PaymentMethod[];
  const labels = paymentMethodTranslations();
  return (
    <View style={styles.field}>
      <FieldLabel
        size="lg"
        colon
        label={`${translate('preferred_payment_options_field_label')} (${translate('optional')})`}
      />
      <PlainText size={14}>{translate('preferred_payment_options_field_description')}</PlainText>
      <MultiSelect
        name={NAME}
        size="lg"
        placeholder=""
        items={acceptable.map(code => ({ value: code, label: labels[code] ?? '' }))}
        value={value}
        onSelect={codes => void setValue(codes)}
        hasError={Boolean(touched && error)}
        message={error}
      />
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: 8 } });
