import { useFormikContext } from 'formik';
import type { OfferFormValues } from '../../records';

/** Ties a control to the form's value of this name. What is wrong is said once the field was left, or after an attempt. */
export function useOfferField<Key extends keyof OfferFormValues>(name: Key) {
  const { values, errors, touched, setFieldValue, setFieldTouched, submitForm } = useFormikContext<OfferFormValues>();
  return {
    values,
    value: values[name],
    error: touched[name] ? (errors[name] as string | undefined) : undefined,
    setValue: (value: OfferFormValues[Key]) => void setFieldValue(name, value),
    leave: () => void setFieldTouched(name),
    submit: () => void submitForm(),
  };
}
