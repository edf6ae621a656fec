import { useContext } from 'react';
import type { Amount } from '@/core/amounts/decimals';
import { fieldEvent } from '../base/field/fieldEvent';
import { TextEntry } from '../base/field/TextEntry';
import { useAmountText } from '../base/field/useAmountText';
import type { TextFieldProps } from '../base/props';
import { VTextInputContext } from '../base/VTextInputContext';
import { VTextInput } from './VTextInput';

export interface NumberFormatProps extends Omit<TextFieldProps, 'value' | 'children'> {
  value?: Amount | null;
  /** The most digits after the decimal mark. What is more is cut. */
  decimalScale?: number;
  /** Amounts are written the same everywhere, and none is negative. */
  decimalSeparator?: '.';
  thousandSeparator?: ',';
  allowNegative?: false;
  /** Given the formatted text. */
  onChangeText?(text: string): void;
  onValueChange?(value: { value: string; formattedValue: string; floatValue: number | undefined }): void;
}

/** A field for an amount, grouped while it is typed. Inside a text field it is what that field holds. */
export function NumberFormat({
  value,
  decimalScale,
  decimalSeparator,
  thousandSeparator,
  allowNegative,
  onChange,
  onChangeText,
  onValueChange,
  onBlur,
  ...field
}: NumberFormatProps) {
  const isInField = useContext(VTextInputContext) !== undefined;
  const { text, type, leave, caretProps } = useAmountText(value, decimalScale);
  const { testID, inputTestID = testID, setFieldValue, type: keyboard, ...entryProps } = field;
  const entry = (
    <TextEntry
      inputMode="decimal"
      keyboardType={keyboard}
      {...entryProps}
      {...caretProps}
      testID={inputTestID}
      value={text}
      onChangeText={typed => {
        const { text: next, plain } = type(typed);
        onChange?.(fieldEvent(field.name, next));
        onChangeText?.(next);
        onValueChange?.({ value: plain, formattedValue: next, floatValue: plain ? Number(plain) : undefined });
        if (field.name) setFieldValue?.(field.name, plain);
      }}
      onBlur={event => {
        leave();
        onBlur?.(event);
      }}
    />
  );
  if (isInField) return entry;
  return (
    <VTextInput {...field} testID={undefined}>
      {entry}
    </VTextInput>
  );
}
