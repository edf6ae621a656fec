/*
 * Logs the change under the user's name, runs changeMethod to its end and only then puts
 * changeVerifyMethodEnded, which sets changeVerifyMethodSubmiting back to false.
 */
import { call, put, select } from 'typed-redux-saga';
import { sendEventLog } from '@/core/analytics';
import { selectCurrentUserName } from '@/core/session';
import { changeMethod } from '../changeMethod';
import { changeVerifyMethodEnded } from './actions';

/** Gives up the check of the face. */
export function* onChangeVerifyMethod() {
  const username = yield* select(selectCurrentUserName);
  yield* call(sendEventLog, 'Liveness detection - change verification method', { username });
  yield* changeMethod();
  yield* put(changeVerifyMethodEnded());
}
