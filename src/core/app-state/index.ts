/** What the app knows about itself as a whole: in front or not, its screens and their refresh. */

export { currentAppState } from '@/platform/appState';
export { DefaultTheme } from './nativeAppState';
export { ColorPalette } from './palette';
export { type PermissionStatus, PermissionType } from './records';
export * from './selectors';
export { useIsScreenRefreshing } from './useIsScreenRefreshing';
