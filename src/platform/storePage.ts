import { settings } from './settings';

/** Where browsers find the app for Android. Only phones know the address that their own store has for itself. */
export const GOOGLE_PLAY = 'https://play.google.com/store/apps/details?id=com.vantorix.vantorix';

/** The app's page in the store of the phone's maker. */
export const storePage = (isIos: boolean) =>
  isIos ? `https://apps.apple.com/app/id${settings.IOS_APP_ID}` : 'market://details?id=com.vantorix.vantorix';
