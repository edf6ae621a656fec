/*
 * Sends the chosen name to the server and moves the newcomer on: to the next step if the answer
 * asks for one, otherwise to the welcome. A failure ends up as a message in the form's slice.
 */
import { put, takeLeading } from 'typed-redux-saga';
import { failureOf } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import type { ActionOf } from '@/core/store';
import { loginUserName, loginUserNameError, loginUserNameSuccess } from '../actions';
import { stepAfter, takeStep, welcomeNewcomer } from '../steps';

export function* watchLoginUsername() {
  // Further submits are dropped while one is running, so a double press sends one request.
  yield* takeLeading(loginUserName, handleLoginUserName);
}

function* handleLoginUserName({ payload }: ActionOf<typeof loginUserName>) {
  try {
    const step = stepAfter(yield* takeStep(payload));
    yield* put(loginUserNameSuccess());
    if (step) yield* put(stateGo(step));
    else yield* welcomeNewcomer();
  } catch (error) {
    yield* put(loginUserNameError({ message: failureOf(error).message }));
  }
}
