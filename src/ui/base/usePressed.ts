import { type Dispatch, type SetStateAction, useEffect, useLayoutEffect, useState } from 'react';
import { restPresses } from '@/platform/pressRest';

/** Says something at a button, or nothing any more. */
export type Say = Dispatch<SetStateAction<string | undefined>>;

/** What knows of the line comes after the first screen, and connects itself here. */
export const lineNotes: {
  /** Told of each press, */
  pressed?: (say: Say) => void;
  /** while a button waits for an answer, until the returned function is called, */
  waits?: (say: Say) => () => void;
  /** and when the button has left. */
  left?: (say: Say) => void;
} = {};

/** When somebody last asked for something, by a button or the enter key. */
export const lastAsk = { at: 0 };

let lastPressed: Say | undefined;

/**
 * What follows a press, for the button itself. Once its words have given way to others, or it is gone, the same place
 * means something else: the second press of a double one must not reach it. And without a line, the button says what that
 * means for what was asked. Returns those words, and what to call at each press.
 */
export function usePressed(words: string, isWaiting = false) {
  const [said, say] = useState<string>();
  useLayoutEffect(
    () => () => {
      if (lastPressed !== say) return;
      lastPressed = undefined;
      restPresses();
    },
    [words],
  );
  useEffect(() => (isWaiting ? lineNotes.waits?.(say) : undefined), [isWaiting]);
  useEffect(() => () => lineNotes.left?.(say), []);
  const notePress = () => {
    lastPressed = say;
    lastAsk.at = Date.now();
    lineNotes.pressed?.(say);
  };
  return { said, notePress };
}
