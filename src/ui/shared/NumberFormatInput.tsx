import { useEffect, useRef } from 'react';
import type { Amount } from '@/core/amounts/decimals';
import { normalizeText } from '../base/field/amountTyping';
import { useAmountText } from '../base/field/useAmountText';
import { withComponentMemo } from '../base/withComponentMemo';
import { Input, type InputProps } from '../kit/Input';

export interface NumberFormatInputProps extends Omit<InputProps, 'value' | 'onChange'> {
  name?: string;
  value?: Amount | null;
  /** Given the plain decimal text, also once at first. */
  onChange?(value: string): void;
  /** Given the plain decimal text of an edit. */
  onChangeText?(value: string): void;
  /** The most digits after the decimal mark. What is more is cut. */
  maxPrecision?: number;
}

/** A field for an amount: grouped while it is typed, reported as a plain decimal. */
export const NumberFormatInput = withComponentMemo(
  ({ name, value, onChange, onChangeText, onBlur, maxPrecision, ...input }: NumberFormatInputProps) => {
    const { text, type, leave, caretProps } = useAmountText(value, maxPrecision);
    const report = useRef(onChange);
    report.current = onChange;
    useEffect(() => {
      report.current?.(normalizeText(text, maxPrecision));
    }, [text, maxPrecision]);
    return (
      <Input
        {...input}
        {...caretProps}
        nativeID={name}
        inputMode="decimal"
        value={text}
        onChangeText={typed => {
          const next = type(typed);
          onChangeText?.(next.plain);
        }}
        onBlur={event => {
          leave();
          onBlur?.(event);
        }}
      />
    );
  },
  'NumberFormatInput',
);
