/*
 * Turns session and location actions into calls on the event services and the tag manager. Each
 * `takeEvery` forks its own watcher and returns at once, so all of them listen side by side.
 */
import { takeEvery } from 'typed-redux-saga';
import { locationChanged } from '@/core/location/actions';
import { logUserOut, setCurrentUser } from '@/core/session/actions';
import type { ActionOf, Feature } from '@/core/store';
import { isWeb } from '@/platform/target';
import { gtmTracker } from './gtmTracker';
import { setLoggerUser } from './setLoggerUser';

export const analyticsFeature: Feature = { routines: { watchAnalytics } };

/** Events belong to whoever is signed in; the website's pages are counted as they open. */
function* watchAnalytics() {
  yield* takeEvery(setCurrentUser, signedIn);
  yield* takeEvery(logUserOut, signedOut);
  if (isWeb) yield* takeEvery(locationChanged, pageOpened);
}

function signedIn({ payload: user }: ActionOf<typeof setCurrentUser>) {
  setLoggerUser(user);
  gtmTracker.setUserId(user.id);
}

/**
 * The reset also forgets the last path, so the same page counts again for whoever comes next.
 */
function signedOut() {
  setLoggerUser();
  gtmTracker.reset();
}

function pageOpened({ payload: { pathname, search } }: ActionOf<typeof locationChanged>) {
  gtmTracker.trackPageView({ pathname, search });
}
