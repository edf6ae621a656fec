import { useField } from 'formik';
import { CoinInput, type CoinInputProps } from './CoinInput';

/** The same in a form, which says what is wrong with the amount. */
export function CoinInputContainer(props: Omit<CoinInputProps, 'error'>) {
  const [, { error }] = useField(props.name);
  return <CoinInput {...props} error={error} />;
}
