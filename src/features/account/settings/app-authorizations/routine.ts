/*
 * Loads the authorized apps and removes one on request, reporting through actions and notices. A
 * removal doesn't edit the list: it ends by asking for a new one. When a removal's answer is lost,
 * the list decides whether it worked.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { askUntilAnswered, deleteRequest, failureOf, get, mayHaveBeenDone, segment } from '@/core/http';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import {
  fetchAuthorizationApps,
  fetchAuthorizationAppsError,
  fetchAuthorizationAppsSuccess,
  unAuthorizeApp,
  unAuthorizeAppError,
  unAuthorizeAppSuccess,
} from './actions';
import type { AuthorizedApp } from './records';

const PATH = '/api/v1/authorized_apps';

export const watchAppAuthorizations = untilLogout(function* () {
  // A newer load cancels the one before, so an old answer can't overwrite a later one. Removals
  // work the other way round: while one runs, further ones are dropped.
  yield* takeLatest(fetchAuthorizationApps, load);
  yield* takeLeading(unAuthorizeApp, remove);
});

const fetchApps = () => call(get<AuthorizedApp[] | null>, PATH);

function* load() {
  try {
    yield* put(fetchAuthorizationAppsSuccess({ apps: (yield* fetchApps()) || [] }));
  } catch (error) {
    noticeError(failureOf(error).message);
    yield* put(fetchAuthorizationAppsError());
  }
}

function* remove({ payload: { id } }: ActionOf<typeof unAuthorizeApp>) {
  try {
    yield* removeOnce(id);
  } catch (error) {
    noticeError(failureOf(error).message);
    yield* put(unAuthorizeAppError());
    return;
  }
  // Goes before the new fetch: both touch loading, and in the other order it would be false while
  // the list is still on its way.
  yield* put(unAuthorizeAppSuccess());
  noticeSuccess(translate('app_authorization_remove_app_successfully'));
  yield* put(fetchAuthorizationApps());
}

function* removeOnce(id: AuthorizedApp['id']) {
  try {
    yield* call(deleteRequest, `${PATH}/${segment(id)}`);
  } catch (error) {
    if (!mayHaveBeenDone(error)) throw error;
    // Without an answer only the list can say whether the app is still there.
    const apps = yield* askUntilAnswered(fetchApps);
    // Returning without an error counts as removed. For id 4, a list of [] or null ends that way,
    // while one that holds id 4 throws the first error again.
    if (apps?.some(app => app.id === id)) throw error;
  }
}
