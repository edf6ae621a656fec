import { call } from 'typed-redux-saga';
import { translate } from '@/i18n/translate';
import type { ApiError } from './ApiError';
import { askUntilAnswered, mayHaveBeenDone } from './askUntilAnswered';
import { followsPayment } from './followsPayment';
import { post, putRequest } from './http';

/** Two requests never have the same: nobody sends two in one millisecond that also agree by chance. */
export const newRequestKey = () => `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`;

/**
 * Sends a command that must be carried out once: money or coin depends on it. It has a key of its own, under which the
 * servers keep their answer. If that gets lost, it is asked for by the key, and the command is never sent again. Whoever
 * may have sent it before the app was closed gives the key of that time.
 */
const sendOnce = (send: typeof post) =>
  function* <Answer>(path: string, command: object, earlierKey?: string): Generator<unknown, Answer> {
    const request_key = earlierKey ?? newRequestKey();
    try {
      return yield* call(send<Answer>, path, { ...command, request_key });
    } catch (error) {
      const wasSentEarlier = earlierKey !== undefined && (error as ApiError).isUnsent;
      if (!mayHaveBeenDone(error) && !wasSentEarlier) throw error;
      const answer = yield* outcomeOf<Answer>(request_key);
      if (answer === undefined) throw notDone(error as ApiError, path);
      return answer;
    }
  };

/** By now the servers can be reached again: what the user has to know is that nothing came of it. */
function notDone(error: ApiError, path: string) {
  if (error.status === undefined && !error.isUnsent && !followsPayment(path)) error.message = translate('line_lost');
  return error;
}

export const postOnce = sendOnce(post);
/** The same for what replaces a record. */
export const putOnce = sendOnce(putRequest);

/** What became of the command with this key. Without an answer it was not carried out, and never will be. */
export function* outcomeOf<Answer>(key: string): Generator<unknown, Answer | undefined> {
  const { answer } = yield* askUntilAnswered(() => askForOutcome<Answer>(key));
  return answer;
}

/** If the command is still on its way, the servers let it pass. */
function* askForOutcome<Answer>(key: string): Generator<unknown, { answer?: Answer }> {
  return yield* call(post<{ answer?: Answer }>, `/api/v1/requests/${key}/outcome`, undefined, {
    isQuestion: true,
  });
}
