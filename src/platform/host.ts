/** It may be there before one can post to it. */
interface ShellChannel {
  postMessage?: (text: string) => void;
}

/** What the page or the shell around the website says about itself. On a phone nobody says any of it. */
interface Host {
  /** Take texts for the phone app around the page: the web view of now, and the one of old Android versions. */
  ReactNativeWebView?: ShellChannel;
  LegacyWebViewBridge?: ShellChannel;
  /** Through this the phone app speaks to the page. */
  handleMessageFromNative?: (text?: string) => void;
  /** That phone app listens, and marks the open page in its menu. */
  webBridgeReady?: boolean;
  activeMenuItemReady?: boolean;
  /** It offers the sign-in with other companies' accounts. */
  isOauthOnMobileSupported?: boolean;
  /** It reads codes with the camera. */
  qrScannerReady?: boolean;
  /** The website runs inside the desktop app, or in the browser from which the desktop app was sent for a sign-in. */
  DESKTOP_APP?: boolean;
  DESKTOP_WEB?: boolean;
  /** The website in its form for phones. */
  MOBILE_WEB?: boolean;
  /** Names this installation. */
  DEVICE_IDENTIFIER?: string;
  /** The older phone app around the website: "android" or "ios", and its version. */
  MOBILE_PLATFORM?: string;
  MOBILE_APP_VERSION?: string;
  /** That app reads a code with its own camera; never ends when the user closes it. */
  scanCode?: () => Promise<string>;
  /** Tell servers how pushes reach that app. */
  phoneHeaders?: Record<string, string>;
  /** Through this the phone app tells a wheel of gifts on which slot to stop; none after a spin that was refused. */
  stopWheelAt?: (slot?: number) => void;
}

/** Read it when it is needed: it may be set after the app has started. */
export const host = globalThis as Host;
