import { host } from '@/platform/host';
import type { SignInCompany } from '@/platform/records';
import { canSignInWith } from '@/platform/socialSignIn';
import { isEnterprise, isIos, isNativeApp, isTestEnv, isWebviewApp } from '@/platform/target';

/** Whether other companies' accounts can be used here: the older phone app around the website has to help. */
export const isSocialLoginSupported = () => !isWebviewApp || Boolean(host.isOauthOnMobileSupported);

/** Where the app around the page signs in, or nobody is asked, our own build need not be known to the company. */
export const isOffered = (company: SignInCompany) => isWebviewApp || isTestEnv || canSignInWith(company);

/** Apple's accounts work on iPhones with an app from the store, and on the plain website. */
export function loginWithAppleSupported(isAppleLoginEnabled?: boolean) {
  const isPlace = (isNativeApp && isIos && !isEnterprise) || (!isNativeApp && !isWebviewApp);
  return isPlace && Boolean(isAppleLoginEnabled) && isOffered('APPLE');
}

/** Browsers inside other apps, in which Google lets nobody sign in. */
export const isEmbbedBrowser = () => /FBAN|FBAV|Zalo/.test(globalThis.navigator?.userAgent ?? '');
