import { type ReactNode, useState } from 'react';
import { displayCurrency } from '@/core/amounts';
import { COIN_CURRENCY_CONFIG, CURRENCY_PRECISION } from '@/core/env/globals';
import { NumberFormatInput } from '@/ui/shared/NumberFormatInput';

interface AmountFieldProps {
  name: 'amount' | 'fiatAmount';
  label: string;
  /** A plain decimal. */
  value: string;
  currency: string;
  onChange(text: string): void;
  onLeave(): void;
  error?: ReactNode;
  /** What helps to fill it in. */
  help?: ReactNode;
}

const decimalsOf = (currency: string) =>
  CURRENCY_PRECISION[currency.toUpperCase()] ?? COIN_CURRENCY_CONFIG.precision_digits?.[currency.toLowerCase()];

/** One of the two amounts of a trade. */
export function AmountField({ name, label, value, currency, onChange, onLeave, error, help }: AmountFieldProps) {
  // An amount that follows the price would move under the finger of somebody who is about to change it.
  const [held, setHeld] = useState<string>();
  return (
    <NumberFormatInput
      name={name}
      testID={name}
      label={label}
      size="lg"
      selectTextOnFocus
      value={held ?? value}
      maxPrecision={decimalsOf(currency)}
      right={displayCurrency(currency)}
      error={error}
      info={error ? undefined : help}
      onFocus={() => setHeld(value)}
      onBlur={() => {
        setHeld(undefined);
        onLeave();
      }}
      onChangeText={text => {
        setHeld(undefined);
        onChange(text);
      }}
    />
  );
}
