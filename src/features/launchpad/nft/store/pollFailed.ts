import { call } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { failureOf } from '@/core/http';
import { noticeError } from '@/core/toast';
import type { Asked } from '../actions';

/** What is shown stays, and is asked for again soon. Whoever pulled the screen down hears why nothing changed. */
export function* pollFailed(error: unknown, asked?: Asked) {
  if (asked?.refreshingScreen) yield* call(noticeError, failureOf(error).message);
  else reportError(error);
}
