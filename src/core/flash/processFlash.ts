import { put, select } from 'typed-redux-saga';
import { addFlashMessage, deleteFlashMessage } from './actions';
import { takeCachedFlashMessages } from './cache';
import { selectPassingMessages } from './slice';

let seen: string[] = [];

/**
 * Shows what was kept for the page that opens now. What already stood on the page before has been read; a message that
 * was added there just before the move comes along once.
 */
export function* processFlash() {
  for (const id of seen) yield* put(deleteFlashMessage(id));
  for (const { text, ...facts } of takeCachedFlashMessages()) yield* put(addFlashMessage({ ...facts, message: text }));
  seen = (yield* select(selectPassingMessages)).map(({ id }) => id);
}
