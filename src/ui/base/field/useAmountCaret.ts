import { type RefObject, useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { type EditedPart, typeAmount } from './amountTyping';

/** Keeps the caret behind the digit that was just typed, also when a separator appears before it. */
export function useAmountCaret(
  shown: string,
  maxPrecision: number | undefined,
  written: RefObject<string | undefined>,
) {
  const place = useRef({ start: shown.length, end: shown.length });
  const edited = useRef<EditedPart>(undefined);
  const [selection, setSelection] = useState<TextInputProps['selection']>();

  const onInput: TextInputProps['onChange'] = ({ nativeEvent: { text: typed } }) => {
    // The phone tells of the edit before it tells of the caret; what stands behind the caret stays the same.
    const to = Math.max(0, typed.length - (shown.length - place.current.end));
    edited.current = { from: Math.min(place.current.start, to), to };
    const { text, caret } = typeAmount(shown, typed, maxPrecision, edited.current, written.current);
    place.current = { start: caret, end: caret };
    setSelection(text === typed ? undefined : place.current);
  };
  const onSelectionChange: TextInputProps['onSelectionChange'] = ({ nativeEvent }) => {
    place.current = nativeEvent.selection;
    setSelection(undefined);
  };
  return { edited, caretProps: { selection, onInput, onSelectionChange } };
}
