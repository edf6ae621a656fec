import { NOT_FOUND } from '@/core/location/actions';
import type { LoadPage, PageModule } from '@/core/location/records';
import { getState, getStore, type RootState } from '@/core/store';
import { everydayAreas, loadWords } from '@/i18n';
import { routeOf } from '../routes';
import { isOpenArea, landingPage } from './landingPage';
import { hasPage, loaderOf, type PageName } from './pageList';

const pageName = (type: string, payload: Record<string, unknown>, state: RootState) =>
  (type === 'root.landing' ? landingPage(String(payload.mode ?? 'home'), state) : type) as PageName;

/** Whether an address of this state opens a page. */
export const canOpen = (type: string, payload: Record<string, unknown> = {}, state = getState()) =>
  routeOf(type)?.component === null || hasPage(pageName(type, payload, state));

/** Whether a state is there for the reader: menus, tabs and links leave out the others. */
export function isBuilt(type: string, payload: Record<string, unknown> = {}) {
  const state = getState();
  // The address of a closed area opens the home page instead.
  const isClosed = type === 'root.landing' && !isOpenArea(String(payload.mode ?? 'home'), state);
  return !isClosed && canOpen(type, payload, state);
}

export interface Page {
  /** Fetches the code and what it needs. */
  load(): Promise<PageModule>;
  /** Absent until it has been loaded. */
  module?: PageModule;
}

const pages = new Map<LoadPage, Page>();

/** The page of a state; the not-found page where there is none. */
export function pageOf(type: string, payload: Record<string, unknown>, state = getState()): Page {
  const load = loaderOf(pageName(type, payload, state)) ?? loaderOf(NOT_FOUND);
  if (!load) throw new Error('The list of pages is missing');
  const page = pages.get(load) ?? makePage(load);
  pages.set(load, page);
  return page;
}

function makePage(load: LoadPage): Page {
  const page: Page = {
    async load() {
      const module = await load();
      // What the store has already stays as it is; what was kept on the device is there before the page is drawn.
      const added = module.features?.map(feature => getStore()?.addFeature(feature)) ?? [];
      await Promise.all([...added, loadWords(...(module.words ?? everydayAreas))]);
      page.module = module;
      return module;
    },
  };
  return page;
}
