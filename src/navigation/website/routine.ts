import { call, put, select, take, takeEvery, takeLatest } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { updateEnvFromMode, updateServerEnvAction } from '@/core/env';
import { SERVER_ENV } from '@/core/env/globals';
import { addFlashMessage } from '@/core/flash/actions';
import { cacheFlashMessage } from '@/core/flash/cache';
import { processFlash } from '@/core/flash/processFlash';
import { selectLocation } from '@/core/location';
import { locationChanged, NOT_FOUND, requestUpdateLocation, stateGo } from '@/core/location/actions';
import type { Location, RouterAction } from '@/core/location/records';
import { accessOf, authorize, selectIsLoggedIn, selectIsUserLoading, selectUserId } from '@/core/session';
import { goToAfterLoginState, setAfterLoginState, setUserLoading, stateChange } from '@/core/session/actions';
import type { Action, ActionOf, RootState } from '@/core/store';
import { translate } from '@/i18n';
import { browserPage } from '@/platform/browserPage';
import { addressOf, buildLocation, matchAddress } from '../router/address';
import { followRedirects } from '../router/followRedirects';
import { makeRouteAction } from '../router/makeRouteAction';
import { canOpen, pageOf } from '../router/pages';
import { completeRoutes, getRoutesMap, routeOf } from '../routes';
import { addressOpened, pageLoading } from './actions';
import { showAddress } from './addressBar';

/**
 * The website's router. Every `stateGo` becomes one router action, whose type is the state to open; it is carried out
 * unless a newer one arrives first.
 */
export function* watchRouter() {
  yield* watchStateGo();
  yield* takeEvery(requestUpdateLocation, ({ payload: place }) =>
    showAddress(place, { replace: place.payload.redirect === true }),
  );
  yield* takeLatest(isMove, move);
}

const isMove = ({ type }: { type: string }) =>
  type.startsWith('root.') || type === NOT_FOUND || type === addressOpened.type;

function* watchStateGo() {
  yield* takeEvery(stateGo, putRouterAction);
}

function* putRouterAction({ payload: { type, payload, query } }: ActionOf<typeof stateGo>) {
  const current = yield* select(selectLocation);
  yield* put(
    makeRouteAction({
      type,
      toParams: payload,
      currentParams: current.payload,
      toQuery: query,
      currentQuery: current.query,
    }),
  );
}

function* move(action: Action) {
  if (action.type === addressOpened.type) {
    const { address, notes } = action.payload as ActionOf<typeof addressOpened>['payload'];
    if (matchAddress(address).type === NOT_FOUND) yield* call(allRoutes);
    const found = matchAddress(address);
    return yield* open({ ...found, payload: { ...found.payload, ...notes } });
  }
  if (!routeOf(action.type)) yield* call(allRoutes);
  const { payload, meta } = action as RouterAction;
  yield* open({ type: action.type, payload: payload ?? {}, meta: meta ?? { query: {} } });
}

/** Without them the not-found page stands there, which needs code too, and says that none arrives. */
const allRoutes = () => completeRoutes().catch(reportError);

function* open(action: RouterAction): Generator {
  const state = yield* select((all: RootState) => all);
  const previous = selectLocation(state);
  const next = placeOf(followRedirects(action, state), previous);
  const { type, payload } = next;
  if (belongsToOtherMarket(next, previous)) return browserPage.load(addressOf(next));

  if (SERVER_ENV.maintenance_mode && type !== 'root.maintenance') {
    // The address stays, so that a reload opens the wanted page as soon as it can be had again.
    return yield* show({ ...next, type: 'root.maintenance' });
  }

  if (type === NOT_FOUND || !canOpen(type, payload)) return yield* show({ ...next, type: NOT_FOUND });

  const accessLevel = accessOf(routeOf(type), payload);
  if (accessLevel) yield* call(userKnown, accessLevel);
  const reader = yield* select(selectUserId);
  const isLoggedIn = reader !== undefined;
  if (!authorize({ accessLevel, isLoggedIn })) {
    if (isLoggedIn) return yield* put(goToAfterLoginState());
    return yield* askForLogin(next, previous);
  }

  yield* fetchPage(next);
  // The browser remembered somebody whose session turned out to be over while the page was on its way.
  if (accessLevel === 'user' && !(yield* select(selectIsLoggedIn))) return yield* askForLogin(next, previous, reader);

  // Once signed in, nobody goes back to the login.
  const left = routeOf(previous.type);
  const isOver = left?.data?.leadsOn || (isLoggedIn && accessOf(left, previous.payload) === 'anonymous');
  // A page that corrects its own address says so with `redirect`: going back to it would lead here again.
  const isCorrection = payload.redirect === true;
  yield* show(next, { replace: isCorrection || isOver });
  yield* put(stateChange(type));
}

function placeOf(action: RouterAction, { type, payload, query, search, pathname }: Location): Location {
  const place = buildLocation(action);
  const { address } = browserPage.current();
  // An address that leads nowhere stays readable: it may hold a typing mistake.
  if (action.type === NOT_FOUND) place.pathname = address.split('?')[0] ?? '';
  return { ...place, routesMap: getRoutesMap(), prev: { type, payload, query, search, pathname } };
}

/** Another market has other coins, money and texts: the website starts anew there. */
const belongsToOtherMarket = ({ payload: next }: Location, { type, payload: previous }: Location) =>
  type !== '' && Boolean(previous.country && next.country) && next.country !== previous.country;

/**
 * At the start of a visit the session may still be on its way. A private page opens at once for the user whom the
 * browser remembers: should the session have ended, the server's answer leads from there to the login.
 */
function* userKnown(accessLevel: 'user' | 'anonymous') {
  while (yield* select(selectIsUserLoading)) {
    if (accessLevel === 'user' && (yield* select(selectIsLoggedIn))) return;
    yield* take(setUserLoading);
  }
}

function* askForLogin({ type, payload, query }: Location, previous: Location, leftBy?: number) {
  yield* put(setAfterLoginState({ type, payload: { ...payload, query }, leftBy }));
  const text = translate(leftBy === undefined ? 'other_login_first' : 'session_ended');
  if (previous.type === 'root.login') yield* put(addFlashMessage({ type: 'info', message: text }));
  else cacheFlashMessage({ type: 'info', text });
  yield* open(makeRouteAction({ type: 'root.login', currentParams: payload }));
}

/** Until the page's code is there, the reader keeps the page before. */
function* fetchPage({ type, payload }: Location) {
  const page = pageOf(type, payload);
  if (page.module) return;
  yield* put(pageLoading(true));
  try {
    yield* call(page.load);
  } catch (error) {
    reportError(error); // the page's place says so too, and offers another try
  }
}

/** Makes the page the current one. */
function* show(next: Location, options?: { replace: boolean }) {
  yield* fetchPage(next);

  const mode = next.payload.mode as string;
  if (mode !== SERVER_ENV.mode) {
    updateEnvFromMode(mode);
    yield* put(updateServerEnvAction(SERVER_ENV));
  }
  yield* processFlash();
  showAddress(next, options);
  yield* put(locationChanged(next));
}
