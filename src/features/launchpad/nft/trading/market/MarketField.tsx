import { useField, useFormikContext } from 'formik';
import type { ReactNode } from 'react';
import type { Amount } from '@/core/amounts';
import { useIsLoggedIn } from '@/core/session';
import { withColon } from '@/i18n';
import { NumberFormatInput } from '@/ui/shared/NumberFormatInput';

interface Props {
  name: string;
  label: string;
  /** The most digits after the decimal mark. */
  precision: number;
  /** What is wrong with it. */
  validate?(value: Amount | undefined): string | undefined;
  /** Stands below the field. */
  info?: ReactNode;
  /** Told of every edit, instead of the form. */
  onChangeText?(text: string): void;
  onBlur?(): void;
}

/** An amount in the form around it. */
export function MarketField({ name, label, precision, validate, info, onChangeText, onBlur }: Props) {
  const [{ value }, { touched, error }, { setValue, setTouched }] = useField<Amount | undefined>({ name, validate });
  const { submitForm } = useFormikContext();
  const isLoggedIn = useIsLoggedIn();
  return (
    <NumberFormatInput
      name={name}
      testID={name}
      label={withColon(label)}
      size="lg"
      // A form that begins with the number 0 begins empty.
      value={value === 0 ? '' : value}
      maxPrecision={precision}
      error={touched ? error : undefined}
      info={info}
      onChangeText={text => (onChangeText ? onChangeText(text) : void setValue(text))}
      onSubmitEditing={() => {
        if (isLoggedIn) void submitForm();
      }}
      onBlur={() => {
        void setTouched(true);
        onBlur?.();
      }}
    />
  );
}
