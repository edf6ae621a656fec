/*
 * Reads the shell's state for views and other code. Nearly every selector goes through
 * `selectWebViewState` for the page or `selectAppState` for the frame, then narrows to one field;
 * both rest on `shellSlice.select`, which gives the initial state while the store has no `root`
 * entry. A few derive their value: login from the user's id, the main colour from the coin, the
 * own domains from settings and state. That list is memoized, since filtering builds a new array
 * on each run, which `useSelector` would take for a change.
 */
import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import { settings } from '@/platform/settings';
import { DEFAULT_COIN_CURRENCY, FALLBACK_COLORS, MAIN_COLOR, PRIMARY_URL } from './constants';
import { shellSlice } from './shellSlice';

// The page.
export const selectWebViewState = (state: RootState) => shellSlice.select(state).webview;
/**
 * When this is null or undefined, `selectSiteDomain` falls back to the address from the settings.
 */
export const selectActiveDomain = (state: RootState) => selectWebViewState(state).activeDomain;
/** The domain that the website is opened on. */
export const selectSiteDomain = (state: RootState) => selectActiveDomain(state) ?? (settings.API_URL || PRIMARY_URL);
/**
 * Null after state from before version 2 has been restored: the migration drops this address and
 * `navigationUri`, so readers must cope without one.
 */
export const selectCurrentWebViewUri = (state: RootState) => selectWebViewState(state).currentUri;
export const selectWebViewNavigationUri = (state: RootState) => selectWebViewState(state).navigationUri;
export const selectWebViewActiveSref = (state: RootState) => selectWebViewState(state).activeSref;
/**
 * Undefined when the page sent no user at all, null when the user came with a null id.
 */
export const selectUserId = (state: RootState) => selectWebViewState(state).jstorage.user?.id;
export const selectNotificationCount = (state: RootState) =>
  selectWebViewState(state).jstorage.pendingNotificationCount ?? 0;
/**
 * Rests on the id alone, not on a token: the token is never stored, while the id outlives a
 * restart. An id of 0 would count as logged out.
 */
export const selectIsLoggedIn = (state: RootState) => !!selectUserId(state);
/** Only pages of these are heard, and only they load inside the shell. */
export const selectOwnDomains = createSelector(
  [(state: RootState) => selectWebViewState(state).backupDomains],
  // One that the operator has mistyped must not silence the others.
  (domains: string[] | null) =>
    [settings.API_URL, PRIMARY_URL, ...(domains ?? [])].filter(domain => URL.canParse(domain)),
);

// The frame around it. Rates come into it all the time, so views select single fields: else each rate draws them anew.
export const selectAppState = (state: RootState) => shellSlice.select(state).app;
export const selectCurrentAppState = (state: RootState) => selectAppState(state).appState;
export const selectCoinCurrency = (state: RootState) => selectAppState(state).coinCurrency;
export const selectCountryCode = (state: RootState) => selectAppState(state).countryCode;
export const selectLanguageCode = (state: RootState) => selectAppState(state).langCode;
export const selectCountries = (state: RootState) => selectAppState(state).countries;
export const selectMobileSites = (state: RootState) => selectAppState(state).mobileSites;
export const selectIsWelcomeOpen = (state: RootState) => selectAppState(state).welcomeOpen;
export const selectIsMenuOpen = (state: RootState) => selectAppState(state).menuOpen;
export const selectIsLoading = (state: RootState) => selectAppState(state).isLoading;
export const selectMenuItems = (state: RootState) => selectAppState(state).menuItems;
export const selectTabBarItems = (state: RootState) => selectAppState(state).tabBarItems;
export const selectUserAgent = (state: RootState) => selectAppState(state).userAgent;
export const selectIsTouchIdAvailable = (state: RootState) => selectAppState(state).isTouchIdAvailable;
export const selectIsUpdateAvailable = (state: RootState) => selectAppState(state).isUpdateAvailable;
export const selectCanCommunicateToWebView = (state: RootState) => selectAppState(state).canCommunicateToWebView;
export const selectCodePushDownloadingProgress = (state: RootState) =>
  selectAppState(state).codePushDownloadingProgress;
export const selectNetworkReachable = (state: RootState) => selectAppState(state).networkReachable;
export const selectInstallationTimeMs = (state: RootState) => selectAppState(state).installationTimeMs;
export const selectLastStartAppAtMs = (state: RootState) => selectAppState(state).lastStartAppAtMs;
export const selectLastBackgroundTime = (state: RootState) => selectAppState(state).lastBackgroundTime;
/**
 * In ms: 15 * 60 * 1000 = 900,000 where the restored state names no other value.
 */
export const selectBackgroundTimeToExpired = (state: RootState) => selectAppState(state).backgroundTimeToExpired;
/**
 * Can be null, as the migration to version 2 clears it together with the page's own `activeSref`.
 */
export const selectBottomTabActiveSref = (state: RootState) => selectAppState(state).bottomTabActiveSref;
/**
 * Keyed by the reminder's type, so a second one of a type replaces the first.
 */
export const selectAppScheduledNotifications = (state: RootState) => selectAppState(state).scheduledNotifications;
/**
 * Two fallbacks in turn: no coin counts as `btc`, and a coin without an entry, such as `doge`,
 * gets `MAIN_COLOR`. The keys are in lower case, so a coin has to be kept that way to find its
 * colour.
 */
export const selectMainColor = (state: RootState) =>
  FALLBACK_COLORS[selectCoinCurrency(state) || DEFAULT_COIN_CURRENCY] ?? MAIN_COLOR;
