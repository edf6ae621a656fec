import { useFormikContext } from 'formik';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { scrollIntoView } from '@/ui/base/scrollIntoView';
import type { OfferFormValues } from '../../records';
import { useOfferCreateEdit } from '../OfferCreateEditContext';

/** Ties a control to the form's value of this name. What is wrong is said once the field was left, or after an attempt. */
export function useOfferField<Key extends keyof OfferFormValues>(name: Key) {
  const { values, errors, touched, setFieldValue, setFieldTouched, submitForm } = useFormikContext<OfferFormValues>();
  const error = touched[name] ? (errors[name] as string | undefined) : undefined;
  return {
    values,
    value: values[name],
    error,
    place: useScrollToInvalidRef(error !== undefined),
    setValue: (value: OfferFormValues[Key]) => void setFieldValue(name, value),
    leave: () => void setFieldTouched(name),
    submit: () => void submitForm(),
  };
}

/** After an attempt to save, the first field with a fault comes into sight. */
export function useScrollToInvalidRef(isInvalid: boolean) {
  const place = useRef<View>(null);
  const { submitCount } = useFormikContext();
  const { shownFault } = useOfferCreateEdit();
  useEffect(() => {
    if (!isInvalid || shownFault.current === submitCount) return;
    shownFault.current = submitCount;
    scrollIntoView(place.current);
  }, [isInvalid, submitCount, shownFault]);
  return place;
}
