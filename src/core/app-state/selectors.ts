/*
 * Reads the app's own state for components and routines, so that they need not know which slice
 * holds what. The language is the exception: it comes from the state parameters of the location.
 * Selectors that take a screen's name answer with a plain boolean, also for a screen without an
 * entry.
 */
import { selectStateParams } from '@/core/location';
import type { RootState } from '@/core/store';
import { nativeAppStateSlice } from './nativeAppState';
import type { PermissionType } from './records';
import { devicePermissionSlice, needResetScreenSlice, screenRefreshSlice } from './screens';

const selectNativeAppState = nativeAppStateSlice.select;

/**
 * The null that stands before the first route becomes undefined here.
 */
export const selectCurrentRoute = (state: RootState) => selectNativeAppState(state).currentRoute ?? undefined;
export const selectCurrentAppStatus = (state: RootState) => selectNativeAppState(state).appState;
export const selectNetworkReachable = (state: RootState) => selectNativeAppState(state).networkReachable;
/**
 * 0 means that the app has not been in the background yet; taken as a time, it would look like an
 * absence since 1970.
 */
export const selectBackgroundAt = (state: RootState) => selectNativeAppState(state).backgroundAtMs;
export const selectCodePushPendingVersion = (state: RootState) => selectNativeAppState(state).codePushPendingVersion;
/** The language that the app shows; absent until it was first set. */
export const selectAppLanguage = (state: RootState) => selectStateParams(state).appLanguage as string | undefined;
export const selectFcmToken = (state: RootState) => selectNativeAppState(state).fcmToken;

export const selectPermissionStatus = (state: RootState, type: PermissionType) =>
  devicePermissionSlice.select(state)[type];

/** Whatever the reason for which the screen is being loaded anew. */
export const selectIsScreenLoading = (state: RootState, name: string) => name in screenRefreshSlice.select(state);
/**
 * With { HOME: 'reloading' } this gives false for HOME, while selectIsScreenLoading and
 * selectIsScreenReloading give true.
 */
export const selectIsScreenRefreshing = (state: RootState, name: string) =>
  screenRefreshSlice.select(state)[name] === 'refreshing';
export const selectIsScreenReloading = (state: RootState, name: string) =>
  screenRefreshSlice.select(state)[name] === 'reloading';

/**
 * Gives the whole map, including screens whose value is still false.
 */
export const selectScreenNeedsReset = needResetScreenSlice.select;
/**
 * A screen that is registered but not due (false) and one that is absent (undefined) both give
 * false.
 */
export const selectIsInScreenNeedsReset = (state: RootState, name: string) =>
  needResetScreenSlice.select(state)[name] === true;
