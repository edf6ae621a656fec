import { call, delay } from 'typed-redux-saga';
import type { Routine } from './feature';

/** Runs a routine and starts it again when it throws, so that one fault never silences a feature for good. */
export function* keepRunning(routine: Routine, report: (bug: unknown) => void) {
  for (;;) {
    try {
      return yield* call(routine);
    } catch (bug) {
      report(bug);
      yield* delay(1000);
    }
  }
}
