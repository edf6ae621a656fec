/*
 * The form for a payment to a named merchant: amount, message and one button. Formik validates on
 * submit and then waits for the promise of `onSubmit`, so a submit lasts until the servers have
 * answered.
 */
import { FormikProvider, useFormik } from 'formik';
import { View } from 'react-native';
import { translate } from '@/i18n';
import { usePressOnce } from '@/ui/base/usePressOnce';
import { Button } from '@/ui/kit/Button';
import { Fact, Facts } from '@/ui/shared/Facts';
import { UsdtField, WordsField } from '../../shared';

export interface PaymentValues {
  /**
   * A decimal as text, without the separators of the field: '1,250.5' on the screen is '1250.5'
   * here.
   */
  amount: string;
  message: string;
}

interface Props {
  merchantName: string;
  /** Settled when the servers have answered. */
  onSubmit(values: PaymentValues): Promise<void>;
}

export function PaymentCreateForm({ merchantName, onSubmit }: Props) {
  const form = useFormik<PaymentValues>({
    initialValues: { amount: '', message: '' },
    // `Number('')` is 0 and `Number('abc')` is NaN, so neither is above 0 and both are refused,
    // while '1250.5' passes. An empty object tells Formik that nothing is wrong.
    validate: ({ amount }) => (Number(amount) > 0 ? {} : { amount: translate('merchant_amount_missing') }),
    onSubmit,
  });
  const { press, isWorking } = usePressOnce(form.submitForm);
  return (
    <FormikProvider value={form}>
      <View style={{ gap: 16 }}>
        <Facts>
          <Fact label={translate('receiver')}>{merchantName}</Fact>
        </Facts>
        <UsdtField name="amount" label={translate('amount')} />
        <WordsField name="message" multiline numberOfLines={2} label={translate('merchant_payment_message')} />
        <Button fullWidth testID="create-payment" title={translate('continue')} loading={isWorking} onPress={press} />
      </View>
    </FormikProvider>
  );
}
