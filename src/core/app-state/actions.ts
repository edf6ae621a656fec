import { action } from '@/core/store/action';
import type {
  CountryAndLocale,
  PendingVersion,
  PermissionStatus,
  PermissionType,
  PushOpenPayload,
  RefreshKind,
  RouteModel,
  ScreenRefresh,
} from './records';

type NavigateTarget = { screen?: string; params?: object };

/** Moves of the phone's navigators. */
export const NavigationActions = {
  navigate: action(
    'NAVIGATION_ACTIONS/NAVIGATE',
    (navigator: string, _target?: NavigateTarget) => navigator,
    (_navigator: string, target?: NavigateTarget) => target,
  ),
  reset: action<{ parentName?: string; name: string; params?: object }>('NAVIGATION_ACTIONS/RESET'),
  goBack: action('NAVIGATION_ACTIONS/GOBACK'),
  popToRoot: action('NAVIGATION_ACTIONS/POP_TO_ROOT'),
};

// The blank after the slash belongs to these types.
const permission = (name: string) => `DEVICE_PERMISSION_ACTION/ ${name}`;

/** What the phone lets the app do. */
export const DevicePermissionActions = {
  requestPermission: {
    request: action<PermissionType>(permission('REQUEST_PERMISSION')),
    success: action<unknown>(permission('REQUEST_PERMISSION_SUCCESSFULLY')),
    failure: action<unknown>(permission('REQUEST_PERMISSION_FAILURE')),
  },
  setPermissionStatus: action<{ permissionType: PermissionType; status: PermissionStatus }>(
    permission('SET_PERMISSION_STATUS'),
  ),
  checkPermission: action<PermissionType>(permission('CHECK_PERMISSION')),
  checkAllPermissions: action(permission('CHECK_ALL_PERMISSIONS')),
};

/** Puts a screen on the list of those that may be reset, not yet due. */
export const addNeedResetScreen = action<{ name: string }>('SCREEN_NEED_RESET_ACTIONS/ADD_SCREEN_WHITELIST_NEED_RESET');
/** The screen is due for a reset. */
export const setCanNeedResetScreen = action<{ name: string }>('SCREEN_NEED_RESET_ACTIONS/SET_CAN_NEED_RESET_SCREEN');
export const removeNeedResetScreen = action<{ name: string }>(
  'SCREEN_NEED_RESET_ACTIONS/REMOVE_WHITELIST_SCREEN_NEED_RESET',
);
export const ScreenNeedResetActions = { addNeedResetScreen, setCanNeedResetScreen, removeNeedResetScreen };

const refresh = (name: string) => `SCREEN_REFRESH_ACTIONS/${name}`;

export const pullToRefresh = action<ScreenRefresh>(refresh('PULL_TO_REFRESH'));
/** The screen's data has been asked for anew, with or without success. `endsRefresh` puts it. */
export const reloadScreenSuccess = action<string>(refresh('RELOAD_SUCCESS'));
export const ScreenRefreshActions = {
  reload: {
    request: action<ScreenRefresh & { type?: RefreshKind }>(refresh('RELOAD')),
    success: reloadScreenSuccess,
    failure: action<unknown>(refresh('RELOAD_FAILURE')),
  },
  pullToRefresh,
  reloadAfterInactive: action<ScreenRefresh>(refresh('RELOAD_AFTER_INACTIVE')),
};

/** A place as the router built it: its type and whatever else belongs to it. */
export type RouteLocation = { type?: string } & Record<string, unknown>;

export const RouteLocationActions = {
  setCurrentRouteLocationType: action<string>('ROUTE_LOCATION_ACTIONS/SET_CURRENT_ROUTE_LOCATION_TYPE'),
  updateRouteLocation: action<RouteLocation>('ROUTE_LOCATION_ACTIONS/UPDATE_ROUTE_LOCATION'),
};

const native = (name: string) => `vantorix/Native/App/${name}`;

/** The phone app's life as a whole; most are requests that its lifecycle routine answers. */
export const NativeAppActions = {
  startApp: action(native('START_APP')),
  changeNativeAppState: {
    request: action<string>(native('CHANGE_NATIVE_APP_STATE')),
    success: action<string>(native('CHANGE_NATIVE_APP_STATE_SUCCESS')),
  },
  changeNavigationState: {
    request: action<Partial<RouteModel>>(native('CHANGE_NAVIGATION_STATE')),
    success: action<Partial<RouteModel>>(native('CHANGE_NAVIGATION_STATE_SUCCESS')),
  },
  /** The navigators are ready. */
  navigationInit: action(native('NAVIGATION_INIT')),
  setMode: action<string>(native('SET_MODE')),
  setCountryAndLocaleCode: action<CountryAndLocale>(native('SET_COUNTRY_AND_LOCALE_CODE')),
  requestRenderCountryAndLocale: action<CountryAndLocale>(native('REQUEST_RENDER_COUNTRY_AND_LOCALE')),
  renderCountryAndLocale: action<CountryAndLocale>(native('RENDER_COUNTRY_AND_LOCALE')),
  setTouchIdStatus: action<unknown>(native('SET_TOUCH_ID_STATUS')),
  setNetworkReachable: action<boolean>(native('SET_NETWORK_REACHABLE')),
  /** The device gained or lost its connection. */
  changeNetworkAccess: action<boolean>(native('CHANGE_NETWORK_ACCESS')),
  setFcmToken: action<string>(native('SET_FCM_TOKEN')),
  openDeepLink: action<string>(native('OPEN_DEEP_LINK')),
  /** Opens an address in the app when it is the exchange's own, else in the phone's browser. */
  openLinkInApp: action<string>(native('OPEN_LINK_IN_APP')),
  openAppFromNotification: action<PushOpenPayload>(native('OPEN_APP_FROM_NOTIFICATION')),
  toggleMenuCollapsed: action(native('TOGGLE_MENU_COLLAPSED')),
  toggleEarnMenuCollapsed: action(native('TOGGLE_EARN_MENU_COLLAPSED')),
  setCodePushPendingVersion: action<PendingVersion | undefined>(native('SET_CODE_PUSH_PENDING_VERSION')),
  setPerfTestingValue: action<string>(native('SET_PERF_TESTING_VALUE')),
  rollBackLegacyVantorix: action(native('ROLL_BACK_LEGACY_VANTORIX')),
};
