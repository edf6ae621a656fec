import { useRef } from 'react';
import type { TextInputProps } from 'react-native';
import { typeAmount } from './amountTyping';

type ChangeEvent = Parameters<NonNullable<TextInputProps['onChange']>>[0];

/**
 * Keeps the caret behind the digit that was just typed, also when a separator appears before it. `typedAt` is where it
 * stood in the text as it was typed.
 */
export function useAmountCaret(shown: string, maxPrecision?: number) {
  const typedAt = useRef<number>(undefined);
  const onInput = (event: ChangeEvent) => {
    const input = event.target as unknown as HTMLInputElement;
    typedAt.current = input.selectionEnd ?? undefined;
    correctCursorPositionOnWeb(event, shown, maxPrecision);
  };
  return { typedAt, caretProps: { onInput } };
}

/** Writes the formatted text before React does: React would send the caret to the end. */
function correctCursorPositionOnWeb({ target, nativeEvent }: ChangeEvent, shown: string, maxPrecision?: number) {
  const input = target as unknown as HTMLInputElement;
  const next = typeAmount(shown, input.value, maxPrecision, input.selectionEnd ?? undefined);
  // The delete key takes no separator away. It steps over it, as the backspace key does.
  const isStuck = next.text === shown && (nativeEvent as object as InputEvent).inputType === 'deleteContentForward';
  const caret = next.caret + Number(isStuck);
  input.value = next.text;
  input.setSelectionRange(caret, caret);
}
