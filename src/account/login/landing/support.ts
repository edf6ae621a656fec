import { host } from '@/platform/host';
import { isEnterprise, isIos, isNativeApp, isWebviewApp } from '@/platform/target';

/** Whether other companies' accounts can be used here: the older phone app around the website has to help. */
export const isSocialLoginSupported = () => !isWebviewApp || Boolean(host.isOauthOnMobileSupported);

/** Apple's accounts work on iPhones with an app from the store, and on the plain website. */
export function loginWithAppleSupported(isAppleLoginEnabled?: boolean) {
  const isPlace = (isNativeApp && isIos && !isEnterprise) || (!isNativeApp && !isWebviewApp);
  return isPlace && Boolean(isAppleLoginEnabled);
}

/** Browsers inside other apps, in which Google lets nobody sign in. */
export const isEmbbedBrowser = () => /FBAN|FBAV|Zalo/.test(globalThis.navigator?.userAgent ?? '');
