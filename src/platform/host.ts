/** What the page or the shell around the website says about itself. On a phone nobody says any of it. */
interface Host {
  /** The older phone app offers the sign-in with other companies' accounts. */
  isOauthOnMobileSupported?: boolean;
  /** The website runs inside the desktop app, or in the browser from which the desktop app was sent for a sign-in. */
  DESKTOP_APP?: boolean;
  DESKTOP_WEB?: boolean;
  /** Names this installation. */
  DEVICE_IDENTIFIER?: string;
  /** The older phone app around the website: "android" or "ios", and its version. */
  MOBILE_PLATFORM?: string;
  MOBILE_APP_VERSION?: string;
}

/** Read it when it is needed: it may be set after the app has started. */
export const host = globalThis as Host;
