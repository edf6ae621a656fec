import { host } from '@/platform/host';
import { isPageOfShell } from '@/platform/phoneShell';

/** Whether this page is shown by the older phone app, and by which. */
const userAgent = () => globalThis.navigator?.userAgent ?? '';

export const android = () => /vantorix-android-app$|okhttp/.test(userAgent()) || host.MOBILE_PLATFORM === 'android';
/** The shell's own word for itself, which no link can put into a browser's mouth. */
export const isIosShell = () => userAgent().endsWith('vantorix-ios-app');
export const ios = () => isIosShell() || host.MOBILE_PLATFORM === 'ios';
export const exists = () => isPageOfShell || android() || ios();

export const shellFacts = () => ({
  userAgent: userAgent(),
  mobilePlatform: host.MOBILE_PLATFORM,
  isIos: ios(),
  isAndroid: android(),
});
