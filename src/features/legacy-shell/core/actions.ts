import type { StateReference } from '@/core/location/stateReference';
import { action } from '@/core/store/action';
import type { TabBarItem } from '@/navigation/menus/records';
import type {
  Jstorage,
  MobileSites,
  PageServerEnv,
  PressedNotification,
  ScheduledNotification,
  ShellMenuItem,
  SiteCountry,
} from './records';

const type = (name: string) => `vantorix/LegacyShell/${name}`;
/** For actions that only change what the shell knows. */
const set = <Value>(name: string) => action<Value>(type(`SET_${name}`));

// The app around the page: its start, and where the phone has it.
export const startAppAction = action(type('START_APP'));
export const applyI18Action = action(type('APPLY_I18N'));
export const installAppAction = action(type('INSTALL_APP'), () => ({ now: Date.now() }));
export const saveStartAppTimeAction = action(type('SAVE_START_APP_TIME'), () => ({ now: Date.now() }));
export const changeAppStateActiveAction = action(type('CHANGE_APP_STATE_ACTIVE'));
export const changeAppStateBackgroundAction = action(type('CHANGE_APP_STATE_BACKGROUND'));
/** The state is handled. */
export const setAppStateAction = action(type('SET_APP_STATE'), (state: 'active' | 'background') => ({
  state,
  now: Date.now(),
}));
export const resetSomeStateBeforeExit = action(type('RESET_SOME_STATE_BEFORE_EXIT'));
/** The phone says that its connection has changed. */
export const changeNetworkAccess = action(type('NETWORK_ACCESS_CHANGED'), (isConnected: boolean) => ({ isConnected }));
export const setNetworkReachableAction = set<boolean>('NETWORK_REACHABLE');
export const updateStatusBarColorAction = action(type('UPDATE_STATUS_BAR_COLOR'));
export const setTouchIdAvailabilityAction = set<boolean>('TOUCH_ID_AVAILABILITY');
export const setUserAgent = set<string>('USER_AGENT');
export const setBackgroundTimeToExpiredAction = set<number>('BACKGROUND_TIME_TO_EXPIRED');
export const setUpdateAvailabilityAction = set<boolean>('UPDATE_AVAILABILITY');
/** Somebody asks for the newer app. */
export const tryBetakiroExperimentalAction = action(type('TRY_BETAKIRO_EXPERIMENTAL'));
export const setCodePushDownloadingProgressAction = set<number | null>('CODE_PUSH_DOWNLOADING_PROGRESS');

// What people can ask for around the page.
export const openMenu = action(type('OPEN_MENU'));
export const closeMenu = action(type('CLOSE_MENU'));
export const openWelcome = action(type('OPEN_WELCOME'));
export const closeWelcome = action(type('CLOSE_WELCOME'));
export const setLoadingAction = set<boolean>('LOADING');
export const sendBugReportAction = action(type('SEND_BUG_REPORT'));
export const resetAppAction = action(type('RESET_APP'));
export const displayIntercomMessageAction = action(type('DISPLAY_INTERCOM_MESSAGE'));
export const visitDiscoverAction = action(type('VISIT_DISCOVER'));

// Market, language and coin.
/** "vn", or "vn-en" for somebody who reads English there. The page passes false: it is there already. */
export const changeCountry = action(type('CHANGE_COUNTRY'), (countryPath: string, reloadRequired = true) => ({
  countryPath,
  reloadRequired,
}));
export const changeCoinCurrency = action(type('CHANGE_COIN_CURRENCY'), (coinCurrency: string) => ({ coinCurrency }));
export const setCoinCurrencyAction = action(type('SET_COIN_CURRENCY'), (coinCurrency: string) => ({ coinCurrency }));
/** The page is loaded anew for the country, unless told otherwise; so it is for the language. */
export const setCountryCodeAction = action(type('SET_COUNTRY_CODE'), (countryCode: string, reloadRequired = true) => ({
  countryCode,
  reloadRequired,
}));
export const setLanguageCodeAction = action(
  type('SET_LANGUAGE_CODE'),
  (langCode: string | null, reloadRequired = true) => ({ langCode, reloadRequired }),
);

// Notifications.
export const openNotificationAction = action(type('OPEN_NOTIFICATION'), (notification?: PressedNotification) => ({
  notification,
}));
export const removedOutdatedNotifications = action(type('REMOVED_OUTDATED_NOTIFICATIONS'), () => ({
  now: Date.now(),
}));
export const forgetScheduledNotifications = action(type('FORGET_SCHEDULED_NOTIFICATIONS'));
export const scheduleNewNotification = action<ScheduledNotification>(type('SCHEDULE_NEW_NOTIFICATION'));

// What the page tells.
export const setCanCommunicateToWebViewAction = set<boolean>('CAN_COMMUNICATE_TO_WEBVIEW');
export const setTitle = set<string>('TITLE');
export const setDeviceIdentifier = action(
  type('SET_DEVICE_IDENTIFIER'),
  ({ deviceIdentifier }: { deviceIdentifier: string }) => ({ deviceIdentifier }),
);
export const setJstorage = set<Jstorage>('JSTORAGE');
export const activeMenuItem = action(type('ACTIVE_MENU_ITEM'), (sref: StateReference) => ({ sref }));
export const updateMenuItems = set<ShellMenuItem[]>('MENU_ITEMS');
export const updateTabBarItems = set<TabBarItem[]>('TAB_BAR_ITEMS');
export const updateExchangeRates = set<unknown>('EXCHANGE_RATES');
export const updateCoinsData = set<unknown>('COINS_DATA');
export const setMobileSites = set<MobileSites>('MOBILE_SITES');
export const setCountries = set<SiteCountry[]>('COUNTRIES');
export const setServerEnv = set<PageServerEnv>('SERVER_ENV');

// Where the page goes.
/** A link opens the shell, or comes while it runs. */
export const initPath = action(type('INIT_PATH'), (url: string) => ({ url }));
/** A page by its reference, or one of "back#…", "reload#…" and "show_system_messages#…", each with a value of its own. */
export const gotoPage = action(type('GOTO_PAGE'), (sref: StateReference) => ({ sref }));
/** The same on its way to the page, which hears nothing while it loads. */
export const navigateToSrefAction = action(type('NAVIGATE_TO_SREF'), (sref: StateReference) => ({ sref }));
export const setBottomTabActiveSrefAction = action(
  type('SET_BOTTOM_TAB_ACTIVE_SREF'),
  (sref: StateReference | null) => ({ sref }),
);
export const setWebViewActiveSrefAction = action(type('SET_WEBVIEW_ACTIVE_SREF'), (sref: StateReference | null) => ({
  sref,
}));
export const reloadPage = action(type('RELOAD_PAGE'));
export const openRootUrl = action(type('OPEN_ROOT_URL'));
/** The address that the web view is to show. */
export const setWebUriAction = set<string | null>('WEB_URI');
/** The address that the page has gone to. */
export const setWebViewNavigationUriAction = set<string | null>('WEBVIEW_NAVIGATION_URI');

// What the web view tells of its loads.
export const startWebViewLoadRequestAction = action(
  type('START_WEBVIEW_LOAD_REQUEST'),
  (url: string, canGoBack = false, canGoForward = false) => ({ url, canGoBack, canGoForward }),
);
export const onLoadStartWebViewAction = action<unknown>(type('ON_LOAD_START_WEBVIEW'));
export const onLoadWebViewAction = action<unknown>(type('ON_LOAD_WEBVIEW'));
export const onLoadEndWebViewAction = action<unknown>(type('ON_LOAD_END_WEBVIEW'));
/** Without an error it only clears the last one. */
export const onLoadErrorWebViewAction = action(type('ON_LOAD_ERROR_WEBVIEW'), (error?: unknown) => ({ error }));
export const changeNavigationStateAction = action(type('CHANGE_NAVIGATION_STATE'), (url: string) => ({ url }));
export const setWebViewDomLoadedAction = set<boolean>('WEBVIEW_DOM_LOADED');
export const setWebViewErrorAction = set<unknown>('WEBVIEW_ERROR');
export const setWebViewOverMaxNetworkTimeoutAction = set<boolean>('WEBVIEW_OVER_MAX_NETWORK_TIMEOUT');
export const setWebViewRetryingAction = set<boolean>('WEBVIEW_RETRYING');

// On which of the website's domains.
/** At a start the operator's first domain is preferred, later the one that the page is on. */
export const retryWithBackupDomainsAction = action(type('RETRY_WITH_BACKUP_DOMAINS'), (isStart = false) => ({
  isStart,
}));
/** Somebody pressed "Retry". */
export const forceRetryWithBackupDomainsAction = action(type('FORCE_RETRY_WITH_BACKUP_DOMAINS'));
export const setBackupDomainsAction = set<string[]>('BACKUP_DOMAINS');
export const setHealthCheckDomainsAction = set<string[]>('HEALTH_CHECK_DOMAINS');
export const setActiveDomainAction = set<string | null>('ACTIVE_DOMAIN');
