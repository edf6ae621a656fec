/**
 * How the website and the older phone app around it call what they say to each other. Both sides take the names from
 * here.
 *
 * A message is its name, a colon and what goes with it: a record or list as JSON, anything else as plain text. A call
 * has "*" and an id behind its name; the answer repeats both before the colon and the result, of which an empty one
 * means no.
 */
export type ToShell =
  | 'LOADED_DOM'
  /** The user, what waits for them, and the open page. */
  | 'SET_JSTORAGE'
  | 'SET_TITLE'
  /** The coin in use. */
  | 'CHANGE_MODE'
  /** "vn", or "vn-en" for somebody who reads English there. */
  | 'SEND_CURRENT_COUNTRY'
  | 'SET_SERVER_ENV'
  | 'UPDATE_MENU_ITEMS'
  | 'UPDATE_TAB_BAR_ITEMS'
  | 'SEND_MOBILE_SITES'
  | 'SEND_SITE_COUNTRIES'
  | 'SEND_COIN_CURRENCIES'
  | 'UPDATE_EXCHANGE_RATES'
  | 'UPDATE_COINS_DATA'
  /** {`jstorage`, `activeSref`}, either alone too. */
  | 'SET_WEBVIEW_STATE'
  /** A text for the prompt; the answer is the notice of the same name below. */
  | 'CONFIRM_WITH_TOUCH_ID_WITHOUT_TOKEN'
  | 'CHECK_TOUCH_ID_AVAILABILITY'
  /** An address that opens outside the app. */
  | 'OPEN_EXTERNAL_LINK'
  /** A reminder: {`type`, `time` in ms, `title`, `body`, `data`}. */
  | 'SET_SCHEDULE_NOTIFICATION'
  /** Whoever they were for has signed out. */
  | 'CANCEL_SCHEDULED_NOTIFICATIONS'
  | 'CONSOLE_ERROR'
  | ShellCall;

export type ShellCall =
  /** Gives back what `SET_JSTORAGE` told at an earlier visit. */
  | 'RETRIEVE_JSTORAGE'
  /** A user's id. */
  | 'CHECK_HAS_TOUCH_ID_KEY'
  /** {`secret`, `userid`}, and {`userid`} alone. */
  | 'ENABLE_TOUCH_ID'
  | 'DISABLE_TOUCH_ID'
  /** {`message`, `userid`}; gives the code that the server takes. Who cancels gets no answer. */
  | 'CONFIRM_WITH_TOUCH_ID'
  /** {`provider`} */
  | 'SOCIAL_AUTH'
  /** Gives the push token, "simulator" or "push_denied". */
  | 'REQUEST_DEVICE_IDENTIFIER'
  /** Gives what the camera has read; nothing when it was closed. */
  | 'SCAN_QR_CODE';

/**
 * What the shell can do: each is a global of the page and true. The page waits for the first, and looks at the others
 * before it uses them.
 */
export const SHELL_CAPABILITIES = [
  'webBridgeReady',
  'qrScannerReady',
  'isOauthOnMobileSupported',
  'activeMenuItemReady',
  'intercomSdkReady',
  'touchIdRemovalReady',
  'newTabBarUIReady',
] as const;

export type ToPage =
  /** A page, as "root.<state>({"key":"value"})". */
  | 'GOTO'
  | 'GOBACK'
  | 'SHOW_SYSTEM_MESSAGES'
  | 'SEND_BUG_REPORT'
  /** What somebody looks for; it may be empty. */
  | 'GLOBAL_SEARCH'
  /** "1" means yes, as for the next one. */
  | 'TOUCH_ID_AVAILABILITY'
  | 'TOUCH_ID_CONFIRMED_WITHOUT_TOKEN'
  /** For test builds: the page loses what it keeps. */
  | 'BREAK_JSTORAGE';
