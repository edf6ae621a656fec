import { settings } from './settings';

/** The app's page in the store of the phone's maker. */
export const storePage = (isIos: boolean) =>
  isIos ? `https://apps.apple.com/app/id${settings.IOS_APP_ID}` : 'market://details?id=com.vantorix.vantorix';
