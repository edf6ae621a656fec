/*
 * Holds what the shell knows apart from the web view's own state, and how each action changes it.
 * Reducers copy the state and never read the clock: times arrive in the payload as `now`. At the
 * end, one function picks the fields to be saved and another lays saved fields over the initial
 * state, so a field left out of the first starts afresh each time.
 */
import { defineSlice } from '@/core/store';
import type { TabBarItem } from '@/navigation/menus/records';
import * as actions from './actions';
import { DEFAULT_BACKGROUND_TIME_EXPIRED, DEFAULT_COIN_CURRENCY } from './constants';
import type { MobileSites, ScheduledNotification, ShellMenuItem, SiteCountry, StateReference } from './records';

/** The frame around the page. */
export interface AppState {
  /**
   * Null until a country has been set.
   */
  countryCode: string | null;
  /** "en", or what people speak in that country. */
  langCode: string | null;
  coinCurrency: string;
  menuOpen: boolean;
  /** A spinner covers the whole screen. */
  isLoading: boolean;
  /** Country and coin can be chosen. */
  welcomeOpen: boolean;
  /**
   * The bridge sends entries through `normalizeMenuItem` before they get here.
   */
  menuItems: ShellMenuItem[];
  coinsData: unknown;
  /**
   * Keyed by coin code in lower case, as the bridge looks it up; while this is null, a change of
   * coin falls back to the default one.
   */
  mobileSites: MobileSites | null;
  countries: SiteCountry[] | null;
  exchangeRates?: unknown;
  tabBarItems?: TabBarItem[];
  debug_id: string | null;
  userAgent: string | null;
  /** As last handled. */
  appState: 'active' | 'background' | null;
  isTouchIdAvailable: boolean;
  bottomTabActiveSref: StateReference | null;
  /** In ms: after so long away the app starts anew. */
  backgroundTimeToExpired: number;
  /** When the app last went away since this start, in ms since the epoch; 0 when it has not. */
  lastBackgroundTime: number;
  /** By their type. */
  scheduledNotifications: Record<string, ScheduledNotification>;
  /** The page has spoken to the shell since this start. */
  canCommunicateToWebView: boolean;
  /**
   * True at the start, so no warning shows before the phone has said anything about its
   * connection.
   */
  networkReachable: boolean;
  /**
   * In ms since the epoch, 0 until `installAppAction`; the logger gets it together with the user's
   * id.
   */
  installationTimeMs: number;
  betakiroExperimental: boolean;
  lastBetakiroExperimentalRemindTime: number;
  codePushDownloadingProgress: number | null;
  doNotRemindBetakiro: boolean;
  /** New code waits until the app is away next. */
  isUpdateAvailable: boolean;
  lastStartAppAtMs: number;
}

/**
 * `exchangeRates` and `tabBarItems` are absent here, so they read as undefined until the page
 * sends them.
 */
const initial: AppState = {
  countryCode: null,
  langCode: null,
  coinCurrency: DEFAULT_COIN_CURRENCY,
  menuOpen: false,
  isLoading: false,
  welcomeOpen: false,
  menuItems: [],
  coinsData: [],
  mobileSites: null,
  countries: null,
  debug_id: null,
  userAgent: null,
  appState: null,
  isTouchIdAvailable: false,
  bottomTabActiveSref: null,
  backgroundTimeToExpired: DEFAULT_BACKGROUND_TIME_EXPIRED,
  lastBackgroundTime: 0,
  scheduledNotifications: {},
  canCommunicateToWebView: false,
  networkReachable: true,
  installationTimeMs: 0,
  betakiroExperimental: false,
  lastBetakiroExperimentalRemindTime: 0,
  codePushDownloadingProgress: null,
  doNotRemindBetakiro: false,
  isUpdateAvailable: false,
  lastStartAppAtMs: 0,
};

export const appSlice = defineSlice<AppState>({
  key: 'app',
  initial,
  on: on => {
    on(actions.openMenu, state => ({ ...state, menuOpen: true }));
    on(actions.closeMenu, state => ({ ...state, menuOpen: false }));
    on(actions.openWelcome, state => ({ ...state, welcomeOpen: true }));
    on(actions.closeWelcome, state => ({ ...state, welcomeOpen: false }));
    // The system may keep the app in memory: it comes back without what lay over the page.
    on(actions.resetSomeStateBeforeExit, state => ({
      ...state,
      menuOpen: false,
      welcomeOpen: false,
      isLoading: false,
    }));
    // Actions made with `set` carry the bare value as payload; the others carry an object, hence
    // the destructuring in some reducers.
    on(actions.setLoadingAction, (state, isLoading) => ({ ...state, isLoading }));
    // `reloadRequired` travels in the same payload but is not kept: it concerns this one change,
    // not the state.
    on(actions.setCountryCodeAction, (state, { countryCode }) => ({ ...state, countryCode }));
    on(actions.setLanguageCodeAction, (state, { langCode }) => ({ ...state, langCode }));
    on(actions.setCoinCurrencyAction, (state, { coinCurrency }) => ({ ...state, coinCurrency }));
    on(actions.updateMenuItems, (state, menuItems) => ({ ...state, menuItems }));
    on(actions.updateTabBarItems, (state, tabBarItems) => ({ ...state, tabBarItems }));
    on(actions.updateCoinsData, (state, coinsData) => ({ ...state, coinsData }));
    on(actions.updateExchangeRates, (state, exchangeRates) => ({ ...state, exchangeRates }));
    // Replaces the whole map without merging, so a coin missing from the newest message is gone.
    on(actions.setMobileSites, (state, mobileSites) => ({ ...state, mobileSites }));
    on(actions.setCountries, (state, countries) => ({ ...state, countries }));
    on(actions.setUserAgent, (state, userAgent) => ({ ...state, userAgent }));
    // Coming back leaves the time alone, so the length of the absence can still be worked out:
    // away at 1000 and active at 5000 keeps 1000.
    on(actions.setAppStateAction, (state, { state: appState, now }) => ({
      ...state,
      appState,
      lastBackgroundTime: appState === 'background' ? now : state.lastBackgroundTime,
    }));
    on(actions.setTouchIdAvailabilityAction, (state, isTouchIdAvailable) => ({ ...state, isTouchIdAvailable }));
    on(actions.setBottomTabActiveSrefAction, (state, { sref }) => ({ ...state, bottomTabActiveSref: sref }));
    on(actions.setBackgroundTimeToExpiredAction, (state, time) => ({ ...state, backgroundTimeToExpired: time }));
    // A reminder due exactly at `now` counts as past. With `now` at 5000, times 4000 and 5000 go
    // and 5001 stays.
    on(actions.removedOutdatedNotifications, (state, { now }) => ({
      ...state,
      scheduledNotifications: Object.fromEntries(
        Object.entries(state.scheduledNotifications).filter(([, { time }]) => time > now),
      ),
    }));
    // Clears the record only; `forgetReminders` cancels what the phone has planned in a separate
    // call.
    on(actions.forgetScheduledNotifications, state => ({ ...state, scheduledNotifications: {} }));
    // One entry for each type: a second reminder of type "a" overwrites the first, while one of
    // type "b" stands beside it. Reminders sent without a type share the empty key.
    on(actions.scheduleNewNotification, (state, notification) => ({
      ...state,
      scheduledNotifications: { ...state.scheduledNotifications, [notification.type]: notification },
    }));
    on(actions.setCanCommunicateToWebViewAction, (state, can) => ({ ...state, canCommunicateToWebView: can }));
    on(actions.setNetworkReachableAction, (state, networkReachable) => ({ ...state, networkReachable }));
    // The time was taken when the action was created, so handling the same action again gives the
    // same state.
    on(actions.installAppAction, (state, { now }) => ({ ...state, installationTimeMs: now }));
    on(actions.saveStartAppTimeAction, (state, { now }) => ({ ...state, lastStartAppAtMs: now }));
    on(actions.setUpdateAvailabilityAction, (state, isUpdateAvailable) => ({ ...state, isUpdateAvailable }));
    on(actions.setCodePushDownloadingProgressAction, (state, progress) => ({
      ...state,
      codePushDownloadingProgress: progress,
    }));
  },
});

/** What the device keeps. Whatever the page tells anew after each start is not among it. */
export const appToPersist = (state: AppState) => ({
  countryCode: state.countryCode,
  langCode: state.langCode,
  userAgent: state.userAgent,
  debug_id: state.debug_id,
  bottomTabActiveSref: state.bottomTabActiveSref,
  backgroundTimeToExpired: state.backgroundTimeToExpired,
  scheduledNotifications: state.scheduledNotifications,
  coinCurrency: state.coinCurrency || DEFAULT_COIN_CURRENCY,
  installationTimeMs: state.installationTimeMs,
  betakiroExperimental: state.betakiroExperimental,
  lastBetakiroExperimentalRemindTime: state.lastBetakiroExperimentalRemindTime,
  doNotRemindBetakiro: state.doNotRemindBetakiro,
  lastStartAppAtMs: state.lastStartAppAtMs,
});

/**
 * Fields missing from the save, such as ones added to the state later, get their initial value. A
 * saved null still wins over the initial value, because the spread copies every key that is
 * present; that is why the coin gets its fallback before saving.
 */
export const appFromPersist = (saved: Partial<AppState>): AppState => ({ ...initial, ...saved });
