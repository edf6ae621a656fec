import { useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { typeAmount } from './amountTyping';

/**
 * Keeps the caret behind the digit that was just typed, also when a separator appears before it. `typedAt` is where it
 * stood in the text as it was typed.
 */
export function useAmountCaret(shown: string, maxPrecision?: number) {
  const caret = useRef(shown.length);
  const typedAt = useRef<number>(undefined);
  const [selection, setSelection] = useState<TextInputProps['selection']>();

  const onInput: TextInputProps['onChange'] = ({ nativeEvent: { text: typed } }) => {
    // The phone tells of the edit before it tells of the caret; what stands behind the caret stays the same.
    typedAt.current = Math.max(0, typed.length - (shown.length - caret.current));
    const next = typeAmount(shown, typed, maxPrecision, typedAt.current);
    caret.current = next.caret;
    setSelection(next.text === typed ? undefined : { start: next.caret, end: next.caret });
  };
  const onSelectionChange: TextInputProps['onSelectionChange'] = ({ nativeEvent }) => {
    caret.current = nativeEvent.selection.end;
    setSelection(undefined);
  };
  return { typedAt, caretProps: { selection, onInput, onSelectionChange } };
}
