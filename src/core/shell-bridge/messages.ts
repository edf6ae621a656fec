/**
 * How the website and the phone app around it call what they say to each other. Both sides read the names here.
 *
 * A message is its name, a colon and what goes with it. A call has "*" and an id behind its name; the answer repeats
 * both before the colon and the result, of which an empty one means no.
 */
export const TO_SHELL = {
  LOADED_DOM: 'LOADED_DOM',
  /** What the page knows of its user, and which page is open. */
  SET_JSTORAGE: 'SET_JSTORAGE',
  SET_TITLE: 'SET_TITLE',
  CHANGE_MODE: 'CHANGE_MODE',
  SEND_CURRENT_COUNTRY: 'SEND_CURRENT_COUNTRY',
  SET_SERVER_ENV: 'SET_SERVER_ENV',
  UPDATE_MENU_ITEMS: 'UPDATE_MENU_ITEMS',
  UPDATE_TAB_BAR_ITEMS: 'UPDATE_TAB_BAR_ITEMS',
  SEND_MOBILE_SITES: 'SEND_MOBILE_SITES',
  SEND_SITE_COUNTRIES: 'SEND_SITE_COUNTRIES',
  SEND_COIN_CURRENCIES: 'SEND_COIN_CURRENCIES',
  UPDATE_EXCHANGE_RATES: 'UPDATE_EXCHANGE_RATES',
  UPDATE_COINS_DATA: 'UPDATE_COINS_DATA',
  // Calls
  RETRIEVE_JSTORAGE: 'RETRIEVE_JSTORAGE',
  CHECK_HAS_TOUCH_ID_KEY: 'CHECK_HAS_TOUCH_ID_KEY',
  SOCIAL_AUTH: 'SOCIAL_AUTH',
} as const;

export const TO_PAGE = {
  /** A page, as "root.<state>({"key":"value"})". */
  GOTO: 'GOTO',
  GOBACK: 'GOBACK',
  SHOW_SYSTEM_MESSAGES: 'SHOW_SYSTEM_MESSAGES',
  SEND_BUG_REPORT: 'SEND_BUG_REPORT',
  TOUCH_ID_AVAILABILITY: 'TOUCH_ID_AVAILABILITY',
  TOUCH_ID_CONFIRMED_WITHOUT_TOKEN: 'TOUCH_ID_CONFIRMED_WITHOUT_TOKEN',
} as const;

export type ToShell = keyof typeof TO_SHELL;
