import type { ComponentType } from 'react';
import type { Action, Feature, RootState } from '@/core/store';
import type { Area, FirstTextKey } from '@/i18n/words';

/** Where to go: a state of the route table with what its address holds. */
export interface RouteAction {
  /** "root.<state>". */
  type: string;
  payload?: Record<string, unknown>;
  query?: Record<string, unknown> | null;
  meta?: { query?: Record<string, unknown> };
}

/** The same with everything filled in that the page being left could give: what the router carries out. */
// A type and no interface: only so can it be dispatched.
export type RouterAction = {
  type: string;
  payload: Record<string, unknown>;
  meta: { query: Record<string, unknown> };
};

/** Where the app is. */
export interface Location {
  type: string;
  payload: Record<string, unknown>;
  query: Record<string, unknown>;
  /** The query as address text. */
  search: string;
  pathname: string;
  prev?: Partial<Location>;
  routesMap?: RoutesMap;
  /** Phone only: a change of country or language is being applied. */
  reloadCountryAndLocale?: boolean;
}

/** What a page learns from its address. Where a parameter and a query value share a name, the query's counts. */
export interface RouteMatch {
  // biome-ignore lint/suspicious/noExplicitAny: each page knows the parameters of its own address
  params: Record<string, any>;
  routerID?: string;
  routerState?: unknown;
  search?: string;
}

/** What every page of the route table is given. */
export interface PageProps {
  match: RouteMatch;
  location: Location;
}

/**
 * What a page's module holds: the page, and what it needs in the store. These features are added before the page is
 * drawn.
 */
export interface PageModule {
  // biome-ignore lint/suspicious/noExplicitAny: a page takes as much of `PageProps` as it needs
  default: ComponentType<any>;
  features?: Feature[];
  /**
   * Areas of the texts that the page uses beside those of the first screen; the everyday ones when absent. A page that
   * has to open fast names what it needs, or none.
   */
  words?: Area[];
  /**
   * Asks for the page's data again, when the phone's user pulls it down. `refreshingScreen` goes into the action's
   * payload, and the routine that loads the data stands in `endsRefresh`. A page without it is drawn anew instead.
   */
  refresh?: (match: RouteMatch, refreshingScreen: string) => Action;
  /** The page scrolls by itself: a long list, a chat. Else the phone's screen scrolls it as a whole. */
  scrolls?: boolean | ((match: RouteMatch) => boolean);
}

/** Fetches a page's module. */
export type LoadPage = () => Promise<PageModule>;

export type Translate = (key: string, params?: object) => string;
export type StateParams = Record<string, unknown>;

/** What search engines and link previews are told about a page. */
export interface HeadTexts {
  /** A text is a translation key. */
  description?: string | ((translate: Translate, params: StateParams) => string | undefined);
  seoTitle?: (translate: Translate, params: StateParams) => string | undefined;
  keywords?: string[] | ((translate: Translate, params: StateParams) => string[]);
  robots?: 'index' | 'noindex' | ((params: StateParams) => 'index' | 'noindex');
  /** Path of the picture for links to the page. */
  image?: string | ((params: StateParams) => string | undefined);
  /** The one address of a page that can be reached by several. */
  dynamicCanonical?: (params: StateParams) => string;
  /** The page is a list, whose further pages are found by their number in the address. */
  hasPages?: (params: StateParams) => boolean;
}

type Access = 'user' | 'anonymous';

/** What the frame around a page must know. */
export interface PageData {
  /** "user": only when signed in. "anonymous": only when signed out. Some pages have parts of either kind. */
  access?: Access | ((params: StateParams) => Access | undefined);
  title?: FirstTextKey | '';
  noTitle?: boolean | ((user?: { username?: string }) => boolean);
  /** The page is a form or tells of one thing: half as wide as others (`ContainerCompact`), and its title with it. */
  isCompact?: boolean;
  noSEO?: boolean;
  /** The page does something and leads on. Nobody goes back to it: it would do that again. */
  leadsOn?: boolean;
  /** Name of a colour of the design system. */
  backgroundColor?: string;
  noFooter?: boolean;
  noFooterMargin?: boolean;
  noMobileDebugBar?: boolean;
  dynamicMetaImage?: boolean;
  mode?: string;
}

/** One state of the route table. */
export interface RouteDefinition {
  /** The address behind mode and country, such as "/offers/:id(\\d+)-:canonical". */
  url?: string;
  /** These parameters stand in the query of the address: `/wallets?currency=btc`. */
  queryParams?: string[];
  /** The state belongs to these areas of the exchange: its address counts only behind one of them. */
  modes?: string[];
  /** The state only leads elsewhere. */
  component?: null;
  data?: PageData;
  /** Leads elsewhere, by `stateGo`, when the page cannot be shown now; without a page it always does. */
  thunk?: (dispatch: (move: Action<RouteAction>) => unknown, getState: () => RootState) => void;
  /** False: a change of the query alone leaves the page as it is. */
  reloadOnSearch?: boolean;
}

/** Route state → definition, in the order in which addresses are tried. */
export type RoutesMap = Record<string, RouteDefinition>;

/** How far a list is read. */
export interface PagingMeta {
  current_page?: number;
  next_page?: number | null;
  prev_page?: number | null;
  per_page?: number;
  total_items?: number;
  total_pages?: number;
}
