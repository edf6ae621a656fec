import type { ReactNode } from 'react';
import { NumberFormatInput } from '@/ui/shared/NumberFormatInput';
import type { OfferFormValues } from '../../records';
import { useOfferField } from './useOfferField';

/** The fields of an offer that hold one amount. */
type AmountKey =
  'fixed_coin_price' | 'price' | 'max_coin_price' | 'min_coin_price' | 'total_amount' | 'min_amount' | 'max_amount';

interface AmountInputProps {
  name: AmountKey;
  label: string;
  /** Stands behind the amount. */
  unit: string;
  decimalScale: number;
  help?: ReactNode;
  placeholder?: string;
  /** Instead of only keeping what was typed. */
  onChange?(text: string, values: OfferFormValues): void;
}

/** An amount or a price of an offer. Enter saves the offer. */
export function AmountInput({ name, unit, decimalScale, help, onChange, ...input }: AmountInputProps) {
  const { values, value, error, setValue, leave, submit } = useOfferField(name);
  return (
    <NumberFormatInput
      {...input}
      name={name}
      testID={name}
      size="lg"
      value={value}
      maxPrecision={decimalScale}
      right={unit}
      error={error}
      info={error ? undefined : help}
      onChangeText={text => {
        setValue(text);
        onChange?.(text, values);
      }}
      onBlur={leave}
      onSubmitEditing={submit}
    />
  );
}
