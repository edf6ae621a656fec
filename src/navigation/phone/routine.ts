import { CommonActions, StackActions } from '@react-navigation/native';
import { buffers } from 'redux-saga';
import { actionChannel, call, put, select, take, takeEvery, takeLatest } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { NativeAppActions, NavigationActions, RouteLocationActions } from '@/core/app-state/actions';
import { isPublishedFeature, updateEnvFromMode, updateServerEnvAction } from '@/core/env';
import { SERVER_ENV } from '@/core/env/globals';
import { cacheFlashMessage } from '@/core/flash/cache';
import { processFlash } from '@/core/flash/processFlash';
import { selectLocation } from '@/core/location';
import { locationChanged, NOT_FOUND, requestUpdateLocation, stateGo } from '@/core/location/actions';
import type { RouterAction } from '@/core/location/records';
import { accessOf, authorize, selectCurrentUser, selectIsLoggedIn, selectUserId } from '@/core/session';
import {
  goToAfterLoginState,
  performReloadRoutine,
  requestUnauthorizedError,
  setAfterLoginState,
  stateChange,
} from '@/core/session/actions';
import type { ActionOf, RootState } from '@/core/store';
import { translate } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { isIos } from '@/platform/target';
import { asksFirst, userLogout } from '../deep-link/actions';
import { buildLocation, withoutHistory } from '../router/address';
import { followRedirects } from '../router/followRedirects';
import { makeRouteAction } from '../router/makeRouteAction';
import { getRoutesMap, routeOf } from '../routes';
import { getWebGameUrl } from './getWebGameUrl';
import { NavigatorName, ScreenName } from './names';
import { AppNavigatorRef } from './refs';
import { screenMapper } from './screenMapper';
import type { ScreenParams } from './screenParams';

/**
 * Every move in the phone app. A new `stateGo` replaces the one that is still on its way, also when it comes from here:
 * a page that is closed or private gives way to another before anybody is told that it was opened.
 */
export function* watchNavigation() {
  yield* takeLatest(NavigationActions.reset, handleReset);
  yield* takeLatest(NavigationActions.goBack, handleGoBack);
  yield* takeLatest(NavigationActions.popToRoot, handlePopToRoot);
  yield* takeLatest(stateGo, handleStateGo);
  yield* takeLatest(requestUpdateLocation, handleRequestUpdateLocation);
  yield* takeLatest(isRouterAction, handleRouterAction);
  yield* takeEvery(requestUnauthorizedError, noteOwner);
  yield* handleWatchNavigationOnReady();
}

/** What a page's own `redirect` puts. */
const isRouterAction = ({ type }: { type: string }) => type.startsWith('root.') || type === NOT_FOUND;

function* handleStateGo({ payload }: ActionOf<typeof stateGo>) {
  const current = yield* select(selectLocation);
  const action = makeRouteAction({
    type: payload.type,
    toParams: payload.payload,
    currentParams: current.payload,
    toQuery: payload.query ?? payload.meta?.query,
    currentQuery: current.query,
  });
  yield* handleRouteAction(action);
}

function* handleRouterAction(action: { type: string }) {
  const { type, payload = {}, meta = { query: {} } } = action as Partial<RouterAction> & { type: string };
  yield* handleRouteAction({ type, payload, meta });
}

function* handleRouteAction(wanted: RouterAction) {
  try {
    const action = followRedirects(wanted, yield* select((state: RootState) => state));
    if (action.type === NOT_FOUND) return yield* goToLandingPage();
    // It needs no page, whose code may be out of reach just when somebody has to get out.
    if (action.type === 'root.logout' && !asksFirst(action.meta)) return yield* put(userLogout());
    const { navigatorName, screenName, navigateScreen, needReset, payloadParams } = screenMapper(action);
    yield* handleBeforeNavigating(action);

    const previous = yield* select(selectLocation);
    const location = { ...buildLocation(action), prev: withoutHistory(previous) };
    yield* put(locationChanged({ ...location, routesMap: getRoutesMap() }));
    yield* put(RouteLocationActions.updateRouteLocation(location));

    const params = { ...payloadParams, ...titleOf(action, screenName), location, locationType: location.type };
    yield* put(NavigationActions.navigate(navigateScreen, { screen: screenName, params }));
    if (needReset) yield* put(NavigationActions.reset({ parentName: navigatorName, name: screenName, params }));
    yield* handleAfterNavigating(action);
  } catch (error) {
    reportError(error); // the user stays where they are
  }
}

/** An address that no page has: the app says so where everything begins. */
function* goToLandingPage() {
  cacheFlashMessage({ type: 'info', text: translate('page_not_found') });
  yield* put(stateGo({ type: 'root.landing', payload: { mode: 'home' } }));
}

/** The general screen has no title of its own; other screens have one preset. */
const titleOf = ({ type }: RouterAction, screenName: string) => {
  const title = routeOf(type)?.data?.title;
  return title && screenName === ScreenName.ROUTER_SCREEN ? { title: translate(title) } : {};
};

/** Settings and notices of the page that is about to open. */
export function* handleBeforeNavigating({ payload }: RouterAction) {
  const mode = payload.mode as string | undefined;
  if (mode !== SERVER_ENV.mode) {
    updateEnvFromMode(mode);
    yield* put(updateServerEnvAction(SERVER_ENV));
  }
  yield* processFlash();
  if (!payload.skipReloadRoutine) yield* put(performReloadRoutine());
}

function* handleAfterNavigating({ type, payload }: RouterAction) {
  if (SERVER_ENV.maintenance_mode && type !== 'root.maintenance') yield* put(stateGo({ type: 'root.maintenance' }));
  yield* checkUserAuthorize({ type, payload, accessLevel: accessOf(routeOf(type), payload) });
  yield* put(stateChange(type));
}

/** Whose session turned out to be over. A link that opens the app then was meant for them, and for nobody else. */
let endedFor: number | undefined;

function* noteOwner() {
  endedFor = (yield* select(selectUserId)) ?? endedFor;
}

interface Visit {
  type: string;
  payload: Record<string, unknown>;
  accessLevel?: string;
}

/** Sends the user to the login, and remembers what they wanted to see; or away from it, when they are signed in. */
export function* checkUserAuthorize({ type, payload, accessLevel }: Visit) {
  const isLoggedIn = yield* select(selectIsLoggedIn);
  if (authorize({ accessLevel, isLoggedIn })) return;
  if (isLoggedIn) {
    yield* put(goToAfterLoginState());
    return;
  }
  const { query } = yield* select(selectLocation);
  yield* put(setAfterLoginState({ type, payload: { ...payload, query }, leftBy: endedFor }));
  // The page says it above its form: a notice would cover the form until it is closed.
  yield* put(stateGo({ type: 'root.login', payload: { reason: 'other_login_first' } }));
}

/** Carries out each navigate in its order. What comes before the navigators are ready waits for them. */
function* handleWatchNavigationOnReady() {
  const requests = yield* actionChannel(NavigationActions.navigate, buffers.expanding());
  for (;;) {
    const request = yield* take(requests);
    while (!AppNavigatorRef.isReady()) yield* take(NativeAppActions.navigationInit);
    yield* call(handleNavigate, request as ActionOf<typeof NavigationActions.navigate>);
  }
}

const games: string[] = [
  NavigatorName.GAMEHUB_NAVIGATOR,
  NavigatorName.SPIN_WHEEL_NAVIGATOR,
  NavigatorName.GAME_IN_APP_NAVIGATOR,
];

function* handleNavigate({ payload: target, meta }: ActionOf<typeof NavigationActions.navigate>) {
  // Whoever logged in goes on where they were; a link to one of the tabs leads there.
  const isFrontDoor = (meta?.params as Partial<ScreenParams> | undefined)?.locationType === 'root.landing';
  const isTabs = target === NavigatorName.MAIN_TAB_NAVIGATOR;
  // The page below the login may be somebody else's.
  const reader = yield* select(selectUserId);
  const isOthers = endedFor !== undefined && reader !== undefined && endedFor !== reader;
  if (isOthers) endedFor = undefined;
  if (target !== NavigatorName.LOGIN_NAVIGATOR && closeLogin() && isTabs && isFrontDoor && !isOthers) return;

  const user = yield* select(selectCurrentUser);
  if (games.includes(target) && isIos && !isPublishedFeature('gamehub_ios', user)) {
    showAlert(translate('system_notification'), translate('feature_unavailable_on_ios'));
    return;
  }
  if (target === NavigatorName.SPIN_WHEEL_NAVIGATOR && isPublishedFeature('lucky_draw_mobile', user)) {
    const browser = { screen: ScreenName.IN_APP_BROWSER, params: { url: getWebGameUrl() } };
    yield* put(NavigationActions.navigate(NavigatorName.BROWSER_NAVIGATOR, browser));
    return;
  }
  if (target === NavigatorName.MAINTENANCE_NAVIGATOR) {
    // Nothing lies behind a closed door: no step back leads past it.
    AppNavigatorRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: target, params: meta }] }));
    return;
  }
  if (isCorrection(meta)) leavePage();
  // `pop`: a navigator or page that is open already is gone back to, and not opened a second time.
  AppNavigatorRef.dispatch(CommonActions.navigate(target, meta && { ...meta, pop: true }, { pop: true }));
}

/** A page that corrects its own address, or is over, says so with `redirect`: going back to it would lead here again. */
const isCorrection = (meta: ActionOf<typeof NavigationActions.navigate>['meta']) =>
  (meta?.params as Partial<ScreenParams> | undefined)?.location?.payload.redirect === true;

/** Takes the page in front away. The tabs below all others stay. */
function leavePage() {
  const top = AppNavigatorRef.getRootState()?.routes.at(-1)?.name;
  if (top && top !== NavigatorName.MAIN_TAB_NAVIGATOR) AppNavigatorRef.dispatch(StackActions.pop());
}

/** Takes the login away when it lies on top. */
function closeLogin() {
  const root = AppNavigatorRef.getRootState();
  const last = root?.routes.at(-1);
  if (!root || last?.name !== NavigatorName.LOGIN_NAVIGATOR) return false;
  AppNavigatorRef.dispatch({ ...StackActions.pop(), source: last.key, target: root.key });
  return true;
}

/** Leaves only the target screen's own pages in the stack that has the focus. */
function handleReset({ payload: { name, params } }: ActionOf<typeof NavigationActions.reset>) {
  if (!AppNavigatorRef.isReady()) return;
  AppNavigatorRef.dispatch(state => {
    // The focus is still above the stack, or in another one.
    if (!state.routeNames.includes(name)) return CommonActions.reset(state);
    // The screen may still be on its way: then it is the same one that arrives.
    const open = state.routes.filter(route => route.name === name);
    const routes = open.length > 0 ? open : [{ name, params }];
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}

/** The page in front learns of its changed query; the store knows already. */
function handleRequestUpdateLocation({ payload: location }: ActionOf<typeof requestUpdateLocation>) {
  if (!AppNavigatorRef.isReady()) return;
  const { match } = (AppNavigatorRef.getCurrentRoute()?.params ?? {}) as Partial<ScreenParams>;
  const params = { ...location.payload, ...location.query };
  AppNavigatorRef.dispatch(CommonActions.setParams({ location, match: { ...match, params } }));
}

function handleGoBack() {
  if (AppNavigatorRef.isReady() && AppNavigatorRef.canGoBack()) AppNavigatorRef.goBack();
}

function handlePopToRoot() {
  if (AppNavigatorRef.isReady()) AppNavigatorRef.dispatch(StackActions.popToTop());
}
