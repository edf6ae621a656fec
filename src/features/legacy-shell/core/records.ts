import type { MenuItem } from '@/navigation/menus/records';
import type { PageRequest } from '@/platform/webPageRecord';

/** Names a page of the website: "root.<state>" or "root.<state>({"key":"value"})". */
export type { StateReference } from '@/core/location/stateReference';

/** Whom the page knows. A stranger's page sends no user at all. */
export interface PageUser {
  id?: number | string | null;
  username?: string;
  email?: string;
  intercom_id?: string;
  /** Proves to the support messenger who asks: one for each system, or one for all. */
  intercom_hashes?: Partial<Record<string, string>>;
  intercom_hash?: string;
}

/** What the page keeps of its user, and what waits for them. */
export interface Jstorage {
  pendingNotificationCount?: number;
  user?: PageUser | null;
  /** Of the user who was there at the last start. */
  username?: string;
  /** Never stored. */
  token?: string | null;
  giftBox?: { link?: string | null };
}

/** Where a coin's market is. */
export interface MobileSite {
  url: string;
  name: string;
}
export type MobileSites = Record<string, MobileSite>;

export interface SiteCountry {
  country_code: string;
  name: string;
  /** What people there speak. */
  locale: string;
}

/** A reminder that the page asked for; there is one of each type. */
export interface ScheduledNotification {
  type: string;
  /** In ms since the epoch. */
  time: number;
  title: string;
  body: string;
  data?: Record<string, unknown>;
  id?: string;
}

/** A notification that somebody pressed. Its `data` may name a page, or a path on the website. */
export interface PressedNotification {
  data?: { sref?: string; path?: string } & Record<string, unknown>;
}

/** What the page tells of the server's settings. */
export interface PageServerEnv {
  new_home_page_published?: boolean;
  global_search_published?: boolean;
  show_gift_box_on_wallet_page?: boolean;
}

/** An entry as the side menu draws it: what it leads to stands whole in `sref`. */
export type ShellMenuItem = Omit<MenuItem, 'items' | 'text'> & { text?: string; items?: ShellMenuItem[] };

/** What the web view asks before it opens an address. */
export interface LoadRequest extends PageRequest {
  url: string;
}
