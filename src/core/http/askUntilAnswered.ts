import { delay, race, take } from 'typed-redux-saga';
import { messagesMissed } from '@/core/socket/actions';
import { ApiError } from './ApiError';

const LONGEST_WAIT = 10_000;

const isUnanswered = (error: unknown): error is ApiError =>
  error instanceof ApiError && (error.status === undefined || error.status >= 500);

/** Nobody said no: what was asked for may have been done all the same, unless it never left the device. */
export const mayHaveBeenDone = (error: unknown): boolean => isUnanswered(error) && !error.isUnsent;

/**
 * Asks how something stands until the servers say it, however long the line is away. It is for after a command whose
 * answer got lost: the command itself is never sent a second time.
 */
export function* askUntilAnswered<Answer>(ask: () => Generator<unknown, Answer>): Generator<unknown, Answer> {
  for (let wait = 1000; ; wait = Math.min(wait * 2, LONGEST_WAIT)) {
    try {
      return yield* ask();
    } catch (error) {
      if (!isUnanswered(error)) throw error;
    }
    // The line is back: no need to wait any longer.
    yield* race({ patience: delay(wait), line: take(messagesMissed) });
  }
}
