/*
 * Hears the store's actions and passes on to the phone app what it shows outside the page: menus,
 * title, colours, who is signed in, when to remind. A watcher answers each kind of action, and the
 * helpers turn state into messages. Work that waits for data runs under takeLatest, so that a
 * newer action ends an older run before it sends something stale.
 */
import { call, delay, put, select, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { assignNewAccount } from '@/core/accounts/actions';
import { sendMessage } from '@/core/biometrics/actions';
import { setDynamicTitle } from '@/core/env/actions';
import { selectLastSelectedCoin } from '@/core/last-coin';
import { locationChanged } from '@/core/location/actions';
import { selectIsLoggedIn } from '@/core/session';
import { logUserOut, setCurrentUser } from '@/core/session/actions';
import type { ActionOf } from '@/core/store';
import { everydayAreas, loadWords, translate } from '@/i18n';
import { getMenuItems, getMobileMenuInfo, getMobileTabBarItems, processMenuItemsForNative } from '@/navigation/menus';
import { changeMode, refreshMenuItems } from './actions';
import { getBackupData } from './backup';
import { sendCurrentCoin, sendMenuItems, sendTabBarItems, setTitle } from './facts';
import { goWhereAsked } from './hearShell';
import { sendJstorage } from './pageState';
import { postMessage } from './postMessage';
import { learnPushAddress } from './pushAddress';
import { forgetReminders, remindOfMining } from './reminder';

/** Keeps the phone app around the page up to date. */
export function* watchShell() {
  yield* takeEvery(sendMessage, ({ payload: text }) => postMessage(text));
  yield* takeLatest([logUserOut, refreshMenuItems, assignNewAccount], handleRefreshMenuItems);
  yield* takeLatest(changeMode, onChangeMode);
  yield* takeEvery(locationChanged, pageOpened);
  yield* takeEvery(setDynamicTitle, ({ payload: title }) => setTitle(title));
  yield* takeLatest([setCurrentUser, logUserOut], userChanged);
  yield* takeLatest(setCurrentUser, getBackupData);
  // A logout must share this watcher with the sign-in: it cancels a reminder still being prepared,
  // which would otherwise be sent after the cancellation. Without a user in the payload, what was
  // scheduled is forgotten.
  yield* takeLatest([setCurrentUser, logUserOut], ({ payload: user }) =>
    user ? remindOfMining(user) : forgetReminders(),
  );
  // While one request for the address is under way, further user records are ignored, so the phone
  // app is not asked twice at once.
  yield* takeLeading(setCurrentUser, learnPushAddress);
  // Comes last because it holds up this saga until it is done; the watchers above already listen
  // by then.
  yield* getBackupData();
}

/** The phone app keeps who is signed in, and forgets whoever is not. */
function* userChanged() {
  yield* delay(100); // a logout first clears what is kept of the user
  sendJstorage();
}

/**
 * The state is read before the pause, yet stays fresh: each further account restarts the run and
 * reads it again.
 */
function* handleRefreshMenuItems() {
  const info = yield* select(getMobileMenuInfo);
  const lastSelectedCoin = yield* select(selectLastSelectedCoin);
  const isLoggedIn = yield* select(selectIsLoggedIn);
  yield* delay(100); // accounts arrive one by one
  yield* call(() => loadWords('navigationMenu', ...everydayAreas));
  const items = yield* call(getMenuItems, { ...info, lastSelectedCoin, isLoggedIn });
  sendMenuItems(processMenuItemsForNative(items));
  sendTabBarItems(getMobileTabBarItems());
}

/** The phone app has the colours of the coin in use. */
function* onChangeMode() {
  yield* call(sendCurrentCoin);
}

/**
 * Going where the phone app asked comes last, so that the page just opened has been reported
 * before the next move begins.
 */
function* pageOpened({ payload: { type, payload, prev, routesMap } }: ActionOf<typeof locationChanged>) {
  const title = routesMap?.[type]?.data?.title;
  setTitle(title ? translate(title) : 'Vantorix');
  sendJstorage();
  if (payload.mode !== prev?.payload?.mode) yield* put(changeMode(String(payload.mode)));
  goWhereAsked();
}
