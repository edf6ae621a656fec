import { type RefObject, useRef } from 'react';
import type { TextInputProps } from 'react-native';
import { type EditedPart, typeAmount } from './amountTyping';

type ChangeEvent = Parameters<NonNullable<TextInputProps['onChange']>>[0];

/** Where the caret, or the selected text, began before the edit that is going on. A browser that fills in forms has none. */
let startBefore: number | undefined;
document.addEventListener(
  'beforeinput',
  ({ target }) => {
    startBefore = (target as HTMLInputElement).selectionStart ?? undefined;
  },
  true,
);

/** Keeps the caret behind the digit that was just typed, also when a separator appears before it. */
export function useAmountCaret(
  shown: string,
  maxPrecision: number | undefined,
  written: RefObject<string | undefined>,
) {
  const edited = useRef<EditedPart>(undefined);
  const onInput = (event: ChangeEvent) => {
    const to = (event.target as unknown as HTMLInputElement).selectionEnd ?? 0;
    edited.current = startBefore === undefined ? undefined : { from: Math.min(startBefore, to), to };
    startBefore = undefined;
    correctCursorPositionOnWeb(event, shown, typed =>
      typeAmount(shown, typed, maxPrecision, edited.current, written.current),
    );
  };
  return { edited, caretProps: { onInput } };
}

/** Writes the formatted text before React does: React would send the caret to the end. */
function correctCursorPositionOnWeb(
  { target, nativeEvent }: ChangeEvent,
  shown: string,
  read: (typed: string) => ReturnType<typeof typeAmount>,
) {
  const input = target as unknown as HTMLInputElement;
  const next = read(input.value);
  // The delete key takes no separator away. It steps over it, as the backspace key does.
  const isStuck = next.text === shown && (nativeEvent as object as InputEvent).inputType === 'deleteContentForward';
  const caret = next.caret + Number(isStuck);
  input.value = next.text;
  input.setSelectionRange(caret, caret);
}
