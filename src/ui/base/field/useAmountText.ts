import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import type { Amount } from '@/core/amounts/decimals';
import { isTestEnv } from '@/platform/target';
import { formatText, normalizeText, typeAmount } from './amountTyping';
import { useAmountCaret } from './useAmountCaret';

const NEXT_TURN = isTestEnv ? 200 : 0;
/** In ms. Callers that answer late repeat an amount that has been typed over meanwhile; it counts only if it stays. */
const ECHO = 1000;

/** The text of an amount field. It follows the caller's value, but never takes away what somebody is typing. */
export function useAmountText(value: Amount | null | undefined, maxPrecision?: number) {
  const [text, setText] = useState(() => formatText(value, maxPrecision));
  const shown = useRef(text);
  shown.current = text;
  const written = useRef<string>(undefined);
  const reported = useRef(new Set<string>());

  useLayoutEffect(() => {
    const given = formatText(value, maxPrecision);
    const show = () => {
      written.current = undefined;
      setText(given);
    };
    const isShown = () => normalizeText(shown.current, maxPrecision) === normalizeText(given);
    // Where nobody types, the new amount is painted at once: it may be what somebody waits for.
    if (reported.current.size === 0) return isShown() ? undefined : show();
    const isEcho = !isShown() && reported.current.has(normalizeText(given));
    if (!isEcho) reported.current.clear();
    const timer = setTimeout(() => !isShown() && show(), isEcho ? ECHO : NEXT_TURN);
    return () => clearTimeout(timer);
  }, [value, maxPrecision]);

  const { edited, caretProps } = useAmountCaret(text, maxPrecision, written);
  const type = useCallback(
    (typed: string) => {
      const next = typeAmount(shown.current, typed, maxPrecision, edited.current, written.current);
      edited.current = undefined;
      written.current = next.written;
      const plain = normalizeText(next.text, maxPrecision);
      reported.current.add(plain);
      setText(next.text);
      return { text: next.text, plain };
    },
    [maxPrecision, edited],
  );
  /** Whoever comes back to the field goes on from what it shows. */
  const leave = useCallback(() => {
    written.current = undefined;
    setText(current => formatText(current, maxPrecision));
  }, [maxPrecision]);
  return { text, type, leave, caretProps };
}
