/*
 * Asks for the receiver's phone number and, below it, the amount. The number is kept in the Formik
 * form, while what is wrong with it comes in through the faults prop.
 */
import { useFormikContext } from 'formik';
import { translate } from '@/i18n';
import { PhoneNumber } from '@/ui/classic/PhoneNumber';
import { Card } from '@/ui/kit/Card';
import type { WithdrawalValues } from '../form/values';
import { CoinAmountForm } from './CoinAmountForm';
import type { ModeFormProps } from './props';

/** Coins to whoever has a phone number. They need no account yet. */
export function DonateToPhoneNumberForm(props: ModeFormProps) {
  // PhoneNumber isn't bound to the form by its name here, so value, change and blur are wired by
  // hand. Without the blur handler, leaving the field wouldn't mark it as touched.
  const { values, touched, isSubmitting, setFieldValue, setFieldTouched } = useFormikContext<WithdrawalValues>();
  // Marked as an error only after a touch, so an untouched field isn't red from the start.
  const fault = props.faults.receiver_phone_number;
  return (
    <>
      <Card>
        <PhoneNumber
          size="lg"
          name="receiver_phone_number"
          label={translate('phone_number')}
          value={values.receiver_phone_number}
          disabled={isSubmitting}
          onChange={number => void setFieldValue('receiver_phone_number', number)}
          onBlur={() => void setFieldTouched('receiver_phone_number')}
          hasError={!!touched.receiver_phone_number && !!fault}
          message={fault}
        />
      </Card>
      <CoinAmountForm {...props} />
    </>
  );
}
