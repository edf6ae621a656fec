import { call, put, select, takeEvery, takeLeading } from 'typed-redux-saga';
import { sendEventLog } from '@/core/analytics';
import { addFlashMessage, deleteFlashMessage } from '@/core/flash/actions';
import { selectPassingMessages } from '@/core/flash/slice';
import { failureOf, post } from '@/core/http';
import { selectLocation } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import type { ActionOf } from '@/core/store';
import { noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { prepareGoogle } from '@/platform/socialSignIn';
import {
  googleApiInitiated,
  initGoogleApi,
  requestLogin,
  requestLoginAlternate,
  requestLoginApple,
  requestLoginCompleted,
  requestLoginError,
  requestLoginFacebook,
  requestLoginGoogle,
} from '../actions';
import {
  handleDesktopLogin,
  handleRequestLoginApple,
  handleRequestLoginFacebook,
  handleRequestLoginGoogle,
} from './socialLogin';

export function* watchLogin() {
  // A second mail would end the link in the first.
  yield* takeLeading(requestLogin, handleRequestLogin);
  yield* takeEvery(requestLoginGoogle, handleRequestLoginGoogle);
  yield* takeEvery(requestLoginFacebook, handleRequestLoginFacebook);
  yield* takeEvery(requestLoginApple, handleRequestLoginApple);
  yield* takeEvery(requestLoginAlternate, handleDesktopLogin);
  yield* takeEvery(initGoogleApi, handleInitGoogleApi);
}

function* handleRequestLogin({ payload }: ActionOf<typeof requestLogin>) {
  // Why the last try failed says nothing about this one.
  for (const { id } of yield* select(selectPassingMessages)) yield* put(deleteFlashMessage(id));
  try {
    yield* call(post, '/api/v1/users/request_login', payload);
    sendEventLog('userRequestLoginSuccess');
    // Asked for on the page that is about to open: only a word tells that there is another mail.
    const isAnother = (yield* select(selectLocation)).type === 'root.login_proceed';
    if (isAnother) noticeSuccess(translate('login_link_sent_again'));
    yield* put(stateGo({ type: 'root.login_proceed', payload: { email: payload.email } }));
  } catch (error) {
    const { message } = failureOf(error);
    yield* put(addFlashMessage({ type: 'danger', message }));
    yield* put(requestLoginError({ message }));
  } finally {
    yield* put(requestLoginCompleted());
  }
}

function* handleInitGoogleApi() {
  yield* call(prepareGoogle);
  yield* put(googleApiInitiated());
}
