import * as effects from 'redux-saga/effects';
import { call, put, select, takeEvery, throttle } from 'typed-redux-saga';
import { fetchCoinAccounts, fetchFiatAccountIfApplicable } from '@/core/accounts/actions';
import { reportError, sendEventLog } from '@/core/analytics';
import { ApiError, answersMayBeOld, get } from '@/core/http';
import { selectLocation } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { fetchNotifications } from '@/core/notifications/actions';
import { messagesMissed, socketClient } from '@/core/socket';
import { clearCookiesForTest, jstorage, storeCookiesForTest } from '@/core/storage';
import { type Action, type ActionOf, flushStore, reinitializeReducers } from '@/core/store';
import { setLoyaltyData } from '@/features/rewards/actions';
import type { LoyaltyProfile } from '@/features/rewards/records';
import { accessDevicesLoaded } from '@/features/verification/access-devices/actions';
import { logoutIntercom } from '@/platform/supportMessenger';
import { accessOf } from './access';
import {
  assignNewUser,
  authLogin,
  initLoyaltyData,
  initUserData,
  logOut,
  logUserIn,
  logUserOut,
  reloadUser,
  requestUnauthorizedError,
  setAfterLoginState,
  setCurrentUser,
  setUserLoading,
  signUserIn,
  stateChange,
} from './actions';
import { askForUser, onAuthLogin } from './login';
import { tellOtherTabs, watchOtherTabs } from './otherTabs';
import {
  selectInfoSubscribed,
  selectIsLoggedIn,
  selectIsUserLoading,
  selectLastUpdated,
  selectUserId,
} from './selectors';
import { startUserChannels } from './userChannels';

const FIVE_MINUTES = 5 * 60_000;

export function* watchAuth() {
  yield* takeEvery(authLogin, onAuthLogin);
  yield* throttle(500, requestUnauthorizedError, handleUnauthorizedError);
  yield* takeEvery(assignNewUser, onAssignNewUser);
  yield* takeEvery(reloadUser, onReloadUser);
  yield* takeEvery(logOut, onLogOut);
  yield* takeEvery(signUserIn, onSignUserIn);
  yield* takeEvery(logUserIn, startUserChannels);
  yield* takeEvery(initLoyaltyData, loadLoyaltyProfile);
  yield* watchOtherTabs();
}

function* onSignUserIn({ payload: { user, loginWith } }: ActionOf<typeof signUserIn>) {
  if (loginWith) sendEventLog('logged_in', { method: loginWith }); // else it happened, and was counted, elsewhere
  yield* put(assignNewUser(user));
  yield* put(fetchCoinAccounts());
  yield* put(fetchFiatAccountIfApplicable());
  yield* loadLoyaltyProfile();
}

function* onAssignNewUser({ payload: user }: ActionOf<typeof assignNewUser>) {
  if (!user) return;
  const last = yield* select(selectUserId);
  if (last !== undefined && last !== user.id) {
    // Somebody else has signed in, perhaps in another tab: nothing of the last user may become theirs.
    yield* forgetUser();
    yield* put(signUserIn({ user }));
    yield* put(stateGo({ type: 'root.landing' })); // the page in front was the last user's
    return;
  }
  yield* put(setCurrentUser(user));
  yield* call(tellOtherTabs, { signedIn: user.id });
  yield* call(storeCookiesForTest);
  yield* put(accessDevicesLoaded(user.recent_access_devices ?? []));
  yield* call(socketClient.reconnect, user);
  yield* put(setUserLoading(false));
  if (!(yield* select(selectInfoSubscribed))) yield* put(logUserIn());
}

function* onReloadUser({ payload: { hideLoading = false, sso = false } = {} }: ActionOf<typeof reloadUser>) {
  yield* put(setUserLoading(!hideLoading));
  try {
    const user = yield* askForUser();
    if (!user) return;
    yield* put(assignNewUser(user));
    yield* loadLoyaltyProfile();
  } catch (error) {
    reportError(error);
    if (!sso && isRefusal(error)) yield* put(logOut());
    yield* put(setUserLoading(false));
  }
}

/** The server knows and says no. Trouble on its side or on the line, or asking too often, signs nobody out. */
const isRefusal = (error: unknown) =>
  error instanceof ApiError &&
  error.status !== undefined &&
  error.status >= 400 &&
  error.status < 500 &&
  error.status !== 429;

function* loadLoyaltyProfile() {
  try {
    const owner = yield* select(selectUserId);
    if (owner === undefined) return;
    const profile = yield* call(get<LoyaltyProfile>, '/api/v1/loyalties/profile');
    if (owner === (yield* select(selectUserId))) yield* put(setLoyaltyData(profile));
  } catch (error) {
    reportError(error); // the user is no less signed in without it
  }
}

/** The server no longer knows this session. A public page stays as it is; a private one opens again after the login. */
function* handleUnauthorizedError() {
  const leftBy = yield* select(selectUserId);
  if (leftBy === undefined) return;
  const { type, payload, query, routesMap } = yield* select(selectLocation);
  yield* onLogOut();
  if (accessOf(routesMap?.[type], payload) !== 'user') return;
  yield* put(setAfterLoginState({ type, payload, query, leftBy }));
  // The page says it above its form: a notice would cover the form until it is closed.
  yield* put(stateGo({ type: 'root.login', payload: { reason: 'session_ended' } }));
}

function* onLogOut() {
  const left = yield* select(selectUserId);
  yield* forgetUser();
  if (left !== undefined) yield* call(tellOtherTabs, { left });
}

/** Leaves nothing of the user behind: whatever fails on the way, the next step is taken all the same. */
function* forgetUser() {
  const steps = [
    effects.put(logUserOut()),
    effects.put(setUserLoading(false)),
    // Before anything that takes time: what was under way ends here, and has nothing more to say.
    effects.put(reinitializeReducers()),
    effects.call(answersMayBeOld),
    effects.call(logoutIntercom),
    effects.call(socketClient.reconnect),
    effects.call(jstorage.forgetUser),
    effects.call(clearCookiesForTest),
    effects.call(flushStore),
  ];
  for (const step of steps) {
    try {
      yield step;
    } catch (error) {
      reportError(error);
    }
  }
}

export function* watchCurrentUser() {
  yield* takeEvery([stateChange, initUserData], handleInitUserData);
  yield* takeEvery(messagesMissed, catchUp);
}

/** Money may have come and trades may have moved while the line was away. */
function* catchUp() {
  if (!(yield* select(selectInfoSubscribed))) return;
  yield* put(reloadUser({ hideLoading: true }));
  yield* put(fetchCoinAccounts());
  yield* put(fetchFiatAccountIfApplicable());
  yield* put(fetchNotifications());
}

/** Keeps the user's data fresh while pages change, and loads it at the start of the app. */
function* handleInitUserData({ type }: Action) {
  if (!(yield* select(selectIsLoggedIn))) return;
  if (type === stateChange.type) {
    const age = Date.now() - (yield* select(selectLastUpdated));
    if (age <= FIVE_MINUTES || (yield* select(selectIsUserLoading))) return;
  }
  yield* put(reloadUser());
  yield* put(fetchCoinAccounts());
  yield* put(fetchFiatAccountIfApplicable());
  yield* startUserChannels();
}
