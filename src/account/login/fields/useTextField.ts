import { useField, useFormikContext } from 'formik';

/**
 * Ties a text field to the form's value of this name. An empty field that is left is not yet wrong: its words would
 * push away the button that is being pressed.
 */
export function useTextField(name: string) {
  const [{ value }, { error, touched }, { setTouched }] = useField<string>(name);
  const { setFieldValue } = useFormikContext();
  return {
    name,
    value,
    setFieldValue,
    hasError: Boolean(touched && error),
    message: error,
    onBlur: () => void (value && setTouched(true)),
  };
}
