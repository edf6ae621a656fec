/*
 * Ties a number input to the text value that `name` points to in the surrounding Formik form. What
 * is typed goes back into the form as text, and an error shows only once the field was left or a
 * submit was tried.
 */
import { useField } from 'formik';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { VText } from '@/ui/kit/VText';
import { NumberFormatInput } from '@/ui/shared/NumberFormatInput';

interface Props {
  name: string;
  label: string;
}

/** A price, or another amount that is asked for. Those are always in USDT. */
export function UsdtField({ name, label }: Props) {
  const [{ value }, { error, touched }, { setValue, setTouched }] = useField<string>(name);
  return (
    <NumberFormatInput
      name={name}
      size="lg"
      label={label}
      right={<VText bold>USDT</VText>}
      maxPrecision={COIN_CURRENCY_CONFIG.precision_digits?.usdt}
      value={value}
      error={touched && error}
      onChangeText={text => void setValue(text)}
      onBlur={() => void setTouched(true)}
    />
  );
}
