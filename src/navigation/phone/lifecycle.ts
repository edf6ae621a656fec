import { call, put, takeLatest } from 'typed-redux-saga';
import { NativeAppActions } from '@/core/app-state/actions';
import { getInitialDeepLink } from '@/platform/deepLinks';
import { hideSplashScreen } from '@/platform/splash';
import { stateGo } from '../actions';
import { matchAddress } from '../router/address';

/** What happens to the app as a whole. */
export function* watchNativeApp() {
  yield* takeLatest(NativeAppActions.startApp, handleStartApp);
}

/** Opens the page of the link that started the app, else the front door. */
function* handleStartApp() {
  yield* call(hideSplashScreen);
  const link = yield* call(getInitialDeepLink);
  const path = link?.replace(/^[\w+.-]+:\/\/[^/]+/, '');
  if (!path) return yield* put(stateGo({ type: 'root.landing', payload: { mode: 'home' } }));
  const { type, payload, meta } = matchAddress(path);
  yield* put(stateGo({ type, payload, query: meta.query }));
}
