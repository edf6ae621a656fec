import type { BrowserPage } from './browserPageRecord';
import { tabStorage } from './browserStorage.web';
import { areFiguresDrawn } from './splash.web';

const { history, location, document } = window;

/** How far each visited address was scrolled; it outlives a reload of the page. */
const STORE = 'vantorix-scroll';
const scrolled: Record<string, number> = JSON.parse(tabStorage.getItem(STORE) ?? '{}');
const newKey = () => String(Date.now());
const key = (): string => history.state?.key;
if (!key()) {
  history.replaceState({ key: newKey() }, '');
  scrolled[key()] = window.scrollY; // by who read what the server had drawn
}

/** The attempt to restore a place that is still running; 0 when the reader scrolls. */
let restoring = 0;

// The browser's own attempt comes before the page's content and ends at the top.
history.scrollRestoration = 'manual';
window.addEventListener(
  'scroll',
  () => {
    if (!restoring) scrolled[key()] = window.scrollY;
  },
  { passive: true },
);
// The reader has begun to scroll: from now on the page stays where they put it.
const stopRestoring = () => {
  restoring = 0;
};
for (const touch of ['wheel', 'touchstart', 'keydown'])
  window.addEventListener(touch, stopRestoring, { passive: true });
window.addEventListener('pagehide', () => tabStorage.setItem(STORE, JSON.stringify(scrolled)));

export const browserPage: BrowserPage = {
  current: () => ({ address: location.pathname + location.search, notes: history.state?.notes }),
  href: () => location.href,

  show({ address, notes }, { replace = false } = {}) {
    // Another page begins at its top, also when it takes the place of the one before. What the server drew is read on.
    const isSamePage = address === browserPage.current().address || notes?.noScrollTop === true || areFiguresDrawn();
    const state = { key: replace && isSamePage ? key() : newKey(), notes };
    if (replace) history.replaceState(state, '', address);
    else history.pushState(state, '', address);
  },
  load: address => location.assign(address),
  back: () => history.back(),
  onReturn(listener) {
    const tell = () => listener(browserPage.current());
    window.addEventListener('popstate', tell);
    return () => window.removeEventListener('popstate', tell);
  },

  setTitle(title) {
    document.title = title;
  },

  restoreScroll() {
    const place = scrolled[key()] ?? 0;
    const attempt = Date.now();
    restoring = attempt;
    const tryNow = () => {
      if (restoring !== attempt) return;
      window.scrollTo(0, place);
      // The page may still be waiting for its data, and be too short.
      const tooShort = document.documentElement.scrollHeight - window.innerHeight < place;
      if (tooShort && Date.now() < attempt + 3000) setTimeout(tryNow, 50);
      else restoring = 0;
    };
    tryNow();
  },

  focus(id) {
    const element = document.getElementById(id);
    // A page that begins with a field has put the focus there already.
    if (!element?.contains(document.activeElement)) element?.focus({ preventScroll: true });
  },
};
