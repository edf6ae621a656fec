import type { ReviewStore } from './build';

/** In a browser the phone app stands at `/phone`, as Android unless the address asks for `?os=ios`. */
const atPhone = /^\/phone(\/|$)/.test(window.location.pathname);
const askedForIos = new URLSearchParams(window.location.search).get('os') === 'ios';

export const isNativeApp: boolean = atPhone;
export const isWeb: boolean = !isNativeApp;

export const platformName: 'android' | 'ios' | 'web' = atPhone ? (askedForIos ? 'ios' : 'android') : 'web';
export const isAndroid = platformName === 'android';
export const isIos = platformName === 'ios';

/** The older phone app shows the website in a web view, which brings this channel; in a browser in a frame. */
export const isWebviewApp: boolean = isWeb && ('ReactNativeWebView' in window || window.parent !== window);
/** Inside one of the phone apps, so that nobody there is told to install one. */
export const isMobileApp: boolean = isNativeApp || isWebviewApp;

/** An iPhone or iPad, also when it shows the website. */
export const anyIOS = (): boolean => isIos || /iPhone|iPad|iPod/.test(navigator.userAgent);

/** Where the people of this device review apps. */
export const getReviewStore = (): ReviewStore => (anyIOS() ? 'app_store' : 'play_store');

export { isEnterprise, isHuaweiDevice, isProdEnv, isTestEnv, isTestPerfEnv } from './build';
