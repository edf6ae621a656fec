import type { PermissionStatus } from '@/platform/records';

export type { PermissionStatus };

/** What the phone app knows about itself as a whole. */
export interface NativeAppState {
  /** As last confirmed by the lifecycle routine: "active", "background", or another word of the platform. */
  appState: string;
  /** The screen in front; null before the first one. */
  currentRoute: RouteModel | null;
  theme: Theme;
  touchIdStatus: unknown;
  networkReachable: boolean;
  /** When the app last went to the background, in ms since the epoch. */
  backgroundAtMs: number;
  /** The device's address for push messages. */
  fcmToken: string | null;
  menuCollapsed: boolean;
  earnMenuCollapsed: boolean;
  /** An update that is downloaded and waits for a restart. */
  codePushPendingVersion?: PendingVersion;
  /** The last value that the performance tooling pushed, in builds made for it. */
  perfTestingValue: string;
}

export interface RouteModel {
  name: string;
  // biome-ignore lint/suspicious/noExplicitAny: every screen has its own parameters
  params: any;
}

export interface PendingVersion {
  appVersion?: string;
  label?: string;
}

export interface ThemeColors {
  primary: string;
  text: string;
  background: string;
  border: string;
  card: string;
  notification: string;
}
export interface Theme {
  dark: boolean;
  colors: ThemeColors;
}

export const PermissionType = { NOTIFICATION: 'NOTIFICATION', CAMERA: 'CAMERA', PHOTO: 'PHOTO' } as const;
export type PermissionType = keyof typeof PermissionType;
/** null while nobody has asked the platform yet. */
export type DevicePermissionState = Record<PermissionType, PermissionStatus | null>;

/** A pull to refresh, or a reload after a long absence. */
export type RefreshKind = 'refreshing' | 'reloading';

/** A screen that is loaded anew: its name, its parameters and the route that it shows. */
export interface ScreenRefresh {
  name: string;
  params?: unknown;
  routerID?: string;
}

export interface CountryAndLocale {
  country?: string;
  locale?: string;
}

/** The push message that somebody tapped. */
export interface PushOpenPayload {
  data?: { sref?: string; path?: string; uri?: string; title?: string };
  title?: string;
  notification?: { title?: string };
}
