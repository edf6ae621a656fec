import { put } from 'typed-redux-saga';
import { failureOf } from '@/core/http';
import type { Action, ActionCreator } from '@/core/store';
import { noticeError } from '@/core/toast';
import type { Refused } from './actions';

/** Whoever asked reads why it didn't work, and the slice keeps it. */
export function* refuse(requestError: Refused, thrown: unknown) {
  const { message } = failureOf(thrown);
  yield* put(requestError({ error: message }));
  noticeError(message);
}

interface Question<Answer> {
  requestSuccess: ActionCreator<[payload: Answer], Answer>;
  requestError: Refused;
}

/** The worker that answers a question with what `ask` brings from the servers. */
export const answering = <Asked, Answer>(
  { requestSuccess, requestError }: Question<Answer>,
  ask: (asked: Asked) => Generator<unknown, Answer>,
) =>
  function* ({ payload }: Action<Asked>) {
    try {
      yield* put(requestSuccess(yield* ask(payload)));
    } catch (error) {
      yield* refuse(requestError, error);
    }
  };
