import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** What a page is shown for. */
export type WebPagePurpose = 'reading' | 'film' | 'identityCheck' | 'payment' | 'website';

/** Why a page fails when the web view itself has broken down, as for want of memory. */
export const APP_FAILED_LOAD = 'APP_FAILED_LOAD';

/** What is known of a load besides its address, as far as the device tells. */
export interface PageRequest {
  canGoBack?: boolean;
  canGoForward?: boolean;
  /** False when a part of the page is meant, and not the page. */
  isTopFrame?: boolean;
  /** What set it off: "click", "formsubmit" … */
  navigationType?: string;
}

export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  /** Of the web; anything else is not shown. */
  address?: string;
  /** The page's own text, in place of an address. */
  html?: string;
  /** What the page is, for people who do not see it. */
  title: string;
  /** A browser lets the page do no more than this needs: nobody else sees through the camera. For reading when absent. */
  purpose?: WebPagePurpose;
  /** Runs in the page: on a phone before its own scripts, in a browser once it is loaded. */
  script?: string;
  /**
   * What the page says with `window.ReactNativeWebView.postMessage(text)`; in a browser also to its parent window. `from`
   * is the address of the page that is open by then, or as much of it as the browser tells.
   */
  onMessage?: (text: string, from: string) => void;
  /**
   * Asked before the page goes to another address; false keeps it where it is. A browser asks only once the page is
   * there, and only about pages of our own site; of the website itself before.
   */
  onRequest?: (address: string, request?: PageRequest) => boolean;
  /** Each address that the page goes to, as far as the browser tells. */
  onNavigate?: (address: string) => void;
  onLoadStart?: () => void;
  onLoad?: () => void;
  /** A load is over, however it went. */
  onLoadEnd?: () => void;
  /** The page cannot be reached. A browser tells it only of its own site. */
  onFail?: (reason?: string) => void;
  /** How the phone names itself to the page. A browser keeps its own name. */
  userAgent?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export interface WebPageHandle {
  /** Runs a script in the page. A browser allows it only for pages of the site itself. */
  inject(script: string): void;
  /**
   * Tells the website something, through its global `handleMessageFromNative`. It is for these sites alone: whatever page
   * has taken their place hears nothing.
   */
  say(text: string, sites: string[]): void;
  /** Loads the page anew. */
  reload(): void;
  /** Shows the page that was open before; false when there is none, or the browser does not tell. */
  goBack(): boolean;
}
