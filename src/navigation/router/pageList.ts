import type { LoadPage } from '@/core/location/records';
import type { RouteState } from '../routes';

/** A state of the route table, or what the front door shows where no state has that page already. */
export type PageName =
  | RouteState
  | 'landing.home'
  | 'landing.market'
  | 'landing.tokenSale'
  | 'landing.coinList'
  | 'landing.transfer'
  | 'landing.invest'
  | 'landing.forum'
  | 'landing.country'
  | 'landing.nigeria'
  | 'landing.southAfrica'
  | 'landing.converter'
  | 'landing.mining'
  | 'landing.earn';

export type PageList = Partial<Record<PageName, LoadPage>>;

let list: PageList | undefined;

/** Names the pages that exist. Said once, at start-up. */
export const offerPages = (pages: PageList) => {
  list = pages;
};

export const loaderOf = (name: PageName) => list?.[name];

/** A piece of the app that is drawn alone, as in a test, knows no list; there every page counts as built. */
export const hasPage = (name: PageName) => !list || list[name] !== undefined;
