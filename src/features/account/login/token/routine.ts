import { call, delay, put, race, select, takeLeading } from 'typed-redux-saga';
import { cacheFlashMessage } from '@/core/flash/cache';
import { failureOf, post } from '@/core/http';
import { selectLocation } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { selectCurrentUser, selectIsLoggedIn } from '@/core/session';
import { goToAfterLoginState } from '@/core/session/actions';
import type { LoginResult } from '@/core/session/records';
import type { ActionOf } from '@/core/store';
import { forgetLoginLink } from '@/navigation/deep-link';
import { loginToken, loginTokenError } from '@/navigation/deep-link/actions';
import { leave, tellServer } from '../../logout/feature';
import { foundLoginLink } from '../actions';
import type { LoginLink } from '../records';
import { stepAfter, takeStep } from '../steps';

const PATIENCE = 10_000;

/** A token is good once: a second try while the first runs would end the session that the first one opens. */
export function* watchLoginToken() {
  yield* takeLeading(loginToken, handleLoginToken);
}

function* handleLoginToken({ payload }: ActionOf<typeof loginToken>) {
  if (!payload.confirmed && (yield* staysSignedIn(payload))) return;
  if (yield* select(selectIsLoggedIn)) {
    yield* leave();
    // First this: an answer to the logout that comes after the login would end the new session.
    yield* race({ told: tellServer(), patience: delay(PATIENCE) });
  }
  try {
    const answer = yield* takeStep(payload);
    if (answer.status === 'login_confirmation_required') {
      yield* ask({ login_token: payload.login_token, account_name: answer.account_name });
      return;
    }
    const step = stepAfter(answer);
    yield* put(step ? stateGo(step) : goToAfterLoginState());
  } catch (error) {
    const { message } = afterLinkFailed(error);
    yield* put(loginTokenError({ message }));
    cacheFlashMessage({ type: 'danger', text: message });
    yield* put(stateGo({ type: 'root.login', payload: {} }));
  }
}

/** Where nobody has judged the link, it is as good as before: pressed again, it is tried again. */
function afterLinkFailed(thrown: unknown) {
  const error = failureOf(thrown);
  if ((error.status ?? 500) >= 500) forgetLoginLink();
  return error;
}

/** Whoever is signed in stays so until they choose: an old mail, tapped once more, signs nobody out. */
function* staysSignedIn({ login_token }: { login_token: string }) {
  const user = yield* select(selectCurrentUser);
  if (!user) return false;
  let link: LoginLink;
  try {
    const path = '/api/v1/users/login';
    const { account_name } = yield* call(post<LoginResult>, path, { login_token, only_ask: true });
    link = { login_token, account_name };
  } catch (error) {
    link = { login_token, problem: afterLinkFailed(error).message };
  }
  if (!(yield* select(selectIsLoggedIn))) return false; // the session was over
  if (link.account_name === user.username) yield* put(goToAfterLoginState());
  else yield* ask(link);
  return true;
}

/** The link's page asks. On a phone it may not be open yet. */
function* ask(link: LoginLink) {
  yield* put(foundLoginLink(link));
  const { login_token } = link;
  if ((yield* select(selectLocation)).type !== 'root.login_token')
    yield* put(stateGo({ type: 'root.login_token', payload: { login_token } }));
}
