import { call, delay } from 'typed-redux-saga';
import type { Routine } from './feature';

const MOMENT = 1000;

/**
 * Runs a routine and starts it again when it throws, so that one fault never silences a feature: a screen may ask again
 * in the same moment. One that fails again and again takes its time.
 */
export function* keepRunning(routine: Routine, report: (bug: unknown) => void) {
  for (let failedAt = 0; ; ) {
    try {
      return yield* call(routine);
    } catch (bug) {
      report(bug);
      if (Date.now() - failedAt < MOMENT) yield* delay(MOMENT);
      failedAt = Date.now();
    }
  }
}
