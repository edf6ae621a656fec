import { eventChannel } from 'redux-saga';
import { put, select, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { selectLocation } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { otherTabs } from '@/platform/otherTabs';
import { accessOf } from './access';
import { requestUnauthorizedError, signUserIn } from './actions';
import { askForUser } from './login';
import { selectUserId } from './selectors';

/** All tabs of a browser share one session: each says whose it is now, or who has left it. */
type News = { signedIn: number } | { left: number };

export const tellOtherTabs = (news: News) => otherTabs.tell(news);

export function* watchOtherTabs() {
  yield* takeEvery(eventChannel<News>(otherTabs.listen as (tell: (news: News) => void) => () => void), hear);
}

function* hear(news: News) {
  const own = yield* select(selectUserId);
  if ('left' in news) {
    if (news.left === own) yield* put(requestUnauthorizedError());
    return;
  }
  // Others speak here too, such as the notifications.
  if (!('signedIn' in news) || news.signedIn === own) return;
  try {
    const user = yield* askForUser();
    if (!user) return;
    yield* put(signUserIn({ user }));
    // "Check your email" has nothing more to say. What was to follow the login goes on in the tab that logged in.
    const { type, payload, routesMap } = yield* select(selectLocation);
    if (own === undefined && accessOf(routesMap?.[type], payload) === 'anonymous')
      yield* put(stateGo({ type: 'root.landing', payload: { mode: 'home' } }));
  } catch (error) {
    reportError(error); // nobody is signed in after all, or the next answer tells
  }
}
