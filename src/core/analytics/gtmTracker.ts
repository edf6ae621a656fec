import type { Middleware } from 'redux';
import { selectCountry, setLocale } from '@/core/location/actions';
import { stateChange } from '@/core/session/actions';
import type { Action } from '@/core/store';
import { withoutSecrets } from '@/platform/withoutSecrets';

interface Entry {
  event: string;
  payload: Record<string, unknown>;
}

declare global {
  /** What the page's tag manager reads. */
  var dataLayer: Entry[] | undefined;
}

/** Of all other actions only the name is told: they carry logins, bank accounts and messages. */
const harmless = new Set([stateChange.type, selectCountry.type, setLocale.type]);

const KEPT = 300;

let userId: number | string = '';
let lastPathname = '';

const withoutSlash = (path: string) => path.replace(/\/$/, '');

/** Feeds the tag manager of the website. */
export const gtmTracker = {
  setUserId(id: number | string) {
    userId = id;
  },
  addEvent(event: string, properties: Record<string, unknown> = {}) {
    globalThis.dataLayer ??= [];
    globalThis.dataLayer.push({ event, payload: { ...properties, userId } });
    // A tag manager reads each as it comes; a tab may stay open all day.
    if (globalThis.dataLayer.length > KEPT) globalThis.dataLayer.shift();
  },
  setPageview: (path: string) => gtmTracker.addEvent('pageview', { path: withoutSecrets(withoutSlash(path)) }),
  /** Notes a view when the path is another one than before. */
  trackPageView({ pathname, search }: { pathname: string; search?: string; title?: string }) {
    const path = withoutSlash(pathname);
    if (path === lastPathname) return;
    lastPathname = path;
    gtmTracker.setPageview(search ? `${pathname}?${search}` : pathname);
  },
  reset() {
    userId = '';
    lastPathname = '';
  },
  middleware: (() => next => action => {
    const { type, payload } = action as Action;
    gtmTracker.addEvent(type, harmless.has(type) ? { value: payload } : {});
    return next(action);
  }) as Middleware,
};
