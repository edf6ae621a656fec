/** What the app knows about itself as a whole: in front or not, its screens, their refresh, and hooks for screens. */

export { currentAppState } from '@/platform/appState';
export {
  useContextState,
  useDebounce,
  useIntervalEffect,
  useIsScreenRefreshing,
  usePrevious,
  useStateGo,
  useUpdate,
} from './hooks';
export { DefaultTheme } from './nativeAppState';
export { ColorPalette } from './palette';
export { type PermissionStatus, PermissionType } from './records';
export * from './selectors';
