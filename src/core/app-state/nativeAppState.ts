/*
 * Holds the state of the app as a whole and the reducers that change it, each copying the rest of
 * the state into a new object. For lifecycle and navigation only the success action counts, so a
 * mere request changes nothing here. The other actions overwrite or flip a single field.
 */
import { defineSlice } from '@/core/store';
import { NativeAppActions } from './actions';
import { ColorPalette } from './palette';
import type { NativeAppState, Theme } from './records';

/**
 * These two are taken out because the slice listens to their success part; the rest are used as
 * they are.
 */
const { changeNativeAppState, changeNavigationState, ...actions } = NativeAppActions;

export const DefaultTheme: Theme = {
  dark: false,
  colors: {
    primary: ColorPalette.primaryColor,
    text: ColorPalette.BLACK,
    background: ColorPalette.WHITE,
    border: ColorPalette.BLACK,
    card: ColorPalette.WHITE,
    notification: ColorPalette.WHITE,
  },
};

/**
 * The network counts as reachable until something says otherwise, and a backgroundAtMs of 0 stands
 * for "not in the background yet".
 */
const initial: NativeAppState = {
  appState: 'unknown',
  currentRoute: null,
  theme: DefaultTheme,
  touchIdStatus: null,
  networkReachable: true,
  backgroundAtMs: 0,
  fcmToken: null,
  menuCollapsed: false,
  earnMenuCollapsed: false,
  codePushPendingVersion: undefined,
  perfTestingValue: '',
};

export const nativeAppStateSlice = defineSlice({
  key: 'nativeAppState',
  initial,
  on: on => {
    // The time is stamped on the way to the background and kept on the way back, so the length of
    // an absence can still be worked out once the app is active.
    on(changeNativeAppState.success, (state, appState) => ({
      ...state,
      appState,
      backgroundAtMs: appState === 'background' ? Date.now() : state.backgroundAtMs,
    }));
    on(changeNavigationState.success, (state, { name = '', params = null }) => ({
      ...state,
      currentRoute: { name, params },
    }));
    on(actions.setTouchIdStatus, (state, touchIdStatus) => ({ ...state, touchIdStatus }));
    on(actions.setNetworkReachable, (state, networkReachable) => ({ ...state, networkReachable }));
    on(actions.setFcmToken, (state, fcmToken) => ({ ...state, fcmToken }));
    on(actions.toggleMenuCollapsed, state => ({ ...state, menuCollapsed: !state.menuCollapsed }));
    on(actions.toggleEarnMenuCollapsed, state => ({ ...state, earnMenuCollapsed: !state.earnMenuCollapsed }));
    on(actions.setCodePushPendingVersion, (state, codePushPendingVersion) => ({ ...state, codePushPendingVersion }));
    on(actions.setPerfTestingValue, (state, perfTestingValue) => ({ ...state, perfTestingValue }));
  },
});
