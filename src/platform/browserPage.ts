import type { BrowserPage, VisitedPage } from './browserPageRecord';

let pages: VisitedPage[] = [{ address: '/' }];
let at = 0;
let listener: ((page: VisitedPage) => void) | undefined;

/** Without a browser the same holds in memory, which is enough to run the website's router in a test. */
export const browserPage: BrowserPage = {
  current: () => pages[at] as VisitedPage,
  href: () => `https://vantorix.test${browserPage.current().address}`,
  show(page, { replace = false } = {}) {
    pages = [...pages.slice(0, replace ? at : at + 1), page];
    at = pages.length - 1;
  },
  load: address => browserPage.show({ address }),
  back() {
    at = Math.max(0, at - 1);
    listener?.(browserPage.current());
  },
  onReturn(next) {
    listener = next;
    return () => {
      listener = undefined;
    };
  },
  setTitle() {},
  restoreScroll() {},
  focus() {},
};
