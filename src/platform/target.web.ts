/** In a browser the phone app stands at `/phone`, as Android unless the address asks for `?os=ios`. */
const atPhone = /^\/phone(\/|$)/.test(window.location.pathname);
const askedForIos = new URLSearchParams(window.location.search).get('os') === 'ios';

export const isNativeApp: boolean = atPhone;
export const isWeb: boolean = !isNativeApp;

export const platformName: 'android' | 'ios' | 'web' = atPhone ? (askedForIos ? 'ios' : 'android') : 'web';
export const isAndroid = platformName === 'android';
export const isIos = platformName === 'ios';
