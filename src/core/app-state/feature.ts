/*
 * Gathers the state slices of the app's shell into one feature that brings no routines of its own.
 */
import type { Feature } from '@/core/store';
import { nativeAppStateSlice } from './nativeAppState';
import { devicePermissionSlice, needResetScreenSlice, routeLocationSlice, screenRefreshSlice } from './screens';

export const appStateFeature: Feature = {
  slices: [nativeAppStateSlice, devicePermissionSlice, screenRefreshSlice, needResetScreenSlice, routeLocationSlice],
};
