import { useFormikContext } from 'formik';
import type { WithdrawalValues } from '../form/values';
import type { ModeFormProps } from './props';

/** Ties a text field to the form's value of this name. What is wrong is said once the field was left. */
export function useFormText(name: Exclude<keyof WithdrawalValues, 'saves_address'>, faults: ModeFormProps['faults']) {
  const { values, touched, isSubmitting, setFieldValue, setFieldTouched } = useFormikContext<WithdrawalValues>();
  return {
    id: name,
    value: values[name],
    disabled: isSubmitting,
    onChangeText: (text: string) => void setFieldValue(name, text),
    onBlur: () => void setFieldTouched(name),
    error: touched[name] && faults[name],
  };
}
