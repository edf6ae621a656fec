/*
 * Ties a text input to the string `name` of the surrounding Formik form. The form's props stand
 * after the caller's, so they win where both give one.
 */
import { useField } from 'formik';
import { Input, type InputProps } from '@/ui/kit/Input';

/** A text of a form. */
export function WordsField({ name, ...input }: InputProps & { name: string }) {
  const [{ value }, { error, touched }, { setValue, setTouched }] = useField<string>(name);
  return (
    <Input
      {...input}
      id={name}
      value={value}
      error={touched && error}
      onChangeText={text => void setValue(text)}
      onBlur={() => void setTouched(true)}
    />
  );
}
