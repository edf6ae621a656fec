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
  | ShellCall;

export type ShellCall =
  /** Gives back what `SET_JSTORAGE` told at an earlier visit. */
  'RETRIEVE_JSTORAGE' | 'CHECK_HAS_TOUCH_ID_KEY' | 'SOCIAL_AUTH';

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
  | 'TOUCH_ID_CONFIRMED_WITHOUT_TOKEN';
