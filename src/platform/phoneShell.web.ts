import { tabStorage } from './browserStorage.web';
import { host } from './host';
import type { PhoneShellService } from './records';
import { isWeb, isWebviewApp } from './target';

/**
 * The shell says who it is in each address that it opens. The page's own addresses do not, so the tab remembers it. In a
 * browser the next page of that tab may stand outside of the shell again.
 */
const KEPT = 'vantorix-shell';
const ADDED = ['MOBILE_PLATFORM', 'MOBILE_APP_VERSION', 'pull_to_refresh_from_mobile_app'];

function readAddress() {
  const kept = new URLSearchParams((isWebviewApp && tabStorage.getItem(KEPT)) || '');
  const opened = new URLSearchParams(window.location.search);
  for (const name of ADDED) if (opened.has(name)) kept.set(name, opened.get(name) as string);
  if (kept.size > 0) tabStorage.setItem(KEPT, kept.toString());
  return kept;
}

const said = isWeb ? readAddress() : new URLSearchParams();
host.MOBILE_PLATFORM ??= said.get('MOBILE_PLATFORM') ?? undefined;
host.MOBILE_APP_VERSION ??= said.get('MOBILE_APP_VERSION') ?? undefined;

export const { isPageOfShell, listenShell }: PhoneShellService = {
  isPageOfShell: said.get('pull_to_refresh_from_mobile_app') === '1',
  listenShell(handler) {
    host.handleMessageFromNative = (text = '') => handler(text);
    // Other windows speak to `window`. On the document only scripts inside the page can, such as the shell's.
    document.addEventListener('message', event => {
      const { data, origin } = event as MessageEvent;
      if (typeof data === 'string' && (!origin || origin === window.location.origin)) handler(data);
    });
  },
};
