import { useField, useFormikContext } from 'formik';

/**
 * Ties a text field to the form's value of this name. What is wrong is said once the form is sent, not when the field
 * is left: the words would push away the box or the button that is being pressed.
 */
export function useTextField(name: string) {
  const [{ value }, { error, touched }] = useField<string>(name);
  const { setFieldValue } = useFormikContext();
  return {
    name,
    value,
    setFieldValue,
    hasError: Boolean(touched && error),
    message: error,
  };
}
