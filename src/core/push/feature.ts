import { eventChannel } from 'redux-saga';
import { call, fork, join, put, take } from 'typed-redux-saga';
import { NativeAppActions } from '@/core/app-state/actions';
import { stateGo } from '@/core/location/actions';
import type { Feature } from '@/core/store';
import type { PushMessage } from '@/platform/records';
import { isNativeApp } from '@/platform/target';

/** Hands every notification that the user opens to the app, which goes where it points. */
function* watchOpenedNotifications() {
  if (!isNativeApp) return; // the website gets no pushes and does not load what they need
  const arrival = yield* fork(arriveAtHome);
  const { getInitialNotification, listenBackgroundNotification } = yield* call(() => import('./messages'));
  const opened = eventChannel<PushMessage>(listenBackgroundNotification);
  const first = yield* call(getInitialNotification);
  if (first) {
    yield* join(arrival);
    yield* put(NativeAppActions.openAppFromNotification(first));
  }
  for (;;) yield* put(NativeAppActions.openAppFromNotification(yield* take(opened)));
}

/** The start of the app ends with a move to the home page, which would take the user away from any other. */
function* arriveAtHome() {
  yield* take(NativeAppActions.startApp);
  yield* take(stateGo);
}

export const pushFeature: Feature = { routines: { watchOpenedNotifications } };
