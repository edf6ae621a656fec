import type { ReactNode } from 'react';
import type { AnyAccount } from '@/core/accounts/records';
import type { CurrentUserRecord } from '@/core/session/records';

/** Where a menu is drawn: the menu of the shell around the website, or the website on a phone or a desk. */
export type MenuTarget = 'native' | 'mobileWeb' | 'desktop';

export interface MenuItem {
  id?: string;
  /** Tells an entry apart where it matters. */
  name?: string;
  text?: ReactNode;
  /** "root.<state>", or a link out of the app. */
  sref?: string | { type: 'deepLink'; link: string };
  srefPayload?: Record<string, unknown>;
  /** A heading. What belongs to it stands in `items`, or follows it up to the next heading. */
  isCategory?: boolean;
  items?: MenuItem[];
  isNew?: boolean;
  /** The currency that one pays with, beside the text. */
  fiat?: string;
  desktopIcon?: string;
  appIcon?: string;
  mobileWebIcon?: string;
  /** Targets that do not show the entry. */
  excludes?: MenuTarget[];
  /** Stands beside the text. */
  text_explanation?: ReactNode;
  appTextBox?: string;
  /** What the entry does where it leads nowhere. */
  onClick?: () => void;
  selectedCountryCode?: string;
  selectedCountryName?: string;
  availableCountries?: string[];
  otherLanguage?: string;
  otherLocale?: string;
  /** What the user has, beside a heading. */
  balances?: { available: string; frozen?: string };
  /** The shell draws no heading for it. */
  hide?: boolean;
  /** The last entry of the shell's list holds the whole menu. */
  consolidatedMenuItems?: MenuItem[];
}

/** What a menu depends on. */
export interface MenuInfo {
  coinCurrency: string;
  currentUser?: CurrentUserRecord;
  isLoggedIn: boolean;
  coinAccount?: AnyAccount;
  fiatAccount?: AnyAccount;
  baseCoin: string;
  counterCoin: string;
  p2pExchangeEnabled: boolean;
  isP2PExchangeHidden: boolean;
  isVantorixExpressEnabled: boolean;
}

/** One place of the bar at the bottom of a phone. */
export interface TabBarItem {
  name: 'home' | 'market' | 'swap' | 'wallets' | 'account';
  text: string;
  icon: string;
  sref: string;
  srefPayload?: Record<string, unknown>;
}
