import { useField } from 'formik';

/** A field's value, what is wrong with it once it has been left, and how to change it. */
export function useFormField<Value>(name: string) {
  const [{ value }, { touched, error }, { setValue, setTouched }] = useField<Value>(name);
  return {
    value,
    fault: { hasError: touched && Boolean(error), message: error },
    change: (next: Value) => void setValue(next),
    leave: () => void setTouched(true),
  };
}
