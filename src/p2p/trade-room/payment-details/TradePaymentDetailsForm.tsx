/*
 * Asks a seller for the account to be paid to, as one step of creating a trade. The offer
 * determines the fields, their choices and thereby the first values. Formik holds what is entered,
 * checks it when something changes and when the button is pressed, and calls `onSubmitted` only if
 * nothing is missing.
 */
import { Formik, type FormikErrors } from 'formik';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Dropdown } from '@/ui/kit/Dropdown';
import { Input } from '@/ui/kit/Input';
import type { OfferRecord } from '../../offers/records';
import { StepFrame } from '../../trading/trade-create/StepFrame';
import type { PaymentDetails } from '../records';
import { choicesOf, fieldsOf } from './fieldsOf';

interface TradePaymentDetailsFormProps {
  offer: OfferRecord;
  /**
   * Gets the values as they were entered; surrounding spaces are not removed.
   */
  onSubmitted(details: PaymentDetails): void;
}

/** Somebody who sells says where the buyer is to pay. */
export function TradePaymentDetailsForm({ offer, onSubmitted }: TradePaymentDetailsFormProps) {
  const fields = fieldsOf(offer);
  // What leaves no choice is chosen already.
  const only = (field: string) => {
    // With the single choice `Bank A` the field starts as `Bank A`; with two choices, or with
    // none, it starts empty and has to be filled in.
    const choices = choicesOf(field, offer);
    return choices.length === 1 ? choices[0] : '';
  };
  // Every field gets an entry, even an empty one. Formik marks the fields it finds in the values
  // as touched when the form is submitted, and only then can the errors of untouched fields be
  // seen.
  const initialValues: PaymentDetails = Object.fromEntries(fields.map(field => [field, only(field)]));
  // Mere spaces count as missing. If all fields are filled, the result is an object without keys,
  // which Formik takes as valid.
  const validate = (values: PaymentDetails) => {
    const missing = fields.filter(field => !values[field]?.trim());
    return Object.fromEntries(
      missing.map(field => [field, translate('input_required')]),
    ) as FormikErrors<PaymentDetails>;
  };
  // Leaving a field marks it as touched but doesn't start a check, as `validateOnBlur` is off; the
  // errors shown are those of the last change or attempt to submit.
  return (
    <Formik initialValues={initialValues} validate={validate} validateOnBlur={false} onSubmit={onSubmitted}>
      {({ values, errors, touched, setFieldValue, setFieldTouched, submitForm }) => (
        <StepFrame
          testID="trade-payment-information"
          title={translate('trade_where_you_are_paid')}
          description={translate('trade_where_you_are_paid_description', { username: offer.username })}
          nextStep={<Button fullWidth title={translate('continue')} onPress={() => void submitForm()} />}
        >
          {fields.map(field => {
            // The check reports all missing fields at once; `touched` holds back those that nobody
            // has come to yet. A list has no blur handler here, so its error waits for an attempt
            // to submit.
            const common = {
              testID: field,
              label: translate(field),
              value: values[field] ?? '',
              error: touched[field] && errors[field],
            };
            const choices = choicesOf(field, offer);
            return choices.length > 0 ? (
              <Dropdown
                key={field}
                {...common}
                options={choices.map(name => ({ value: name, label: name }))}
                onSelect={name => void setFieldValue(field, name)}
              />
            ) : (
              <Input
                key={field}
                {...common}
                inputMode={field.endsWith('_number') ? 'numeric' : 'text'}
                onChangeText={text => void setFieldValue(field, text)}
                onBlur={() => void setFieldTouched(field)}
              />
            );
          })}
        </StepFrame>
      )}
    </Formik>
  );
}
