import { host } from './host';
import { isOfSite } from './isOfSite';
import { pageDomains } from './pageDomains';
import type { PageMove } from './shellChannelRecord';

/** What browsers tell of a page's way, and this toolkit's types do not know yet. */
interface NavigateEvent extends Event {
  destination: { url: string; sameDocument: boolean };
  formData: FormData | null;
  downloadRequest: string | null;
}
const { navigation } = window as unknown as { navigation?: EventTarget };

/** The one of our sites on which an address lies. */
const siteOf = (address: string) =>
  [window.location.origin, ...(pageDomains ?? [])].find(site => isOfSite(site, address));

/** Whoever shows this page; nothing unless it is one of ours. */
function findShell() {
  if (window.parent === window) return undefined;
  return siteOf(window.location.ancestorOrigins?.[0] ?? document.referrer);
}

/**
 * A phone's web view speaks for itself. In a browser the older phone app shows the website in a frame, maybe on the other
 * domain, where no script of the app can reach: so the page opens the channel, and says by itself what the app can do.
 */
export function openShellChannel(capabilities: readonly string[]) {
  const shell = findShell();
  if (!shell || host.ReactNativeWebView) return;
  const tell = (message: string | { pageMove: PageMove }) => window.parent.postMessage(message, shell);
  host.ReactNativeWebView = { postMessage: tell };
  Object.assign(host, Object.fromEntries(capabilities.map(name => [name, true])));

  window.addEventListener('message', ({ source, origin, data }) => {
    const isShell = source === window.parent && isOfSite(shell, origin);
    if (isShell && typeof data?.fromShell === 'string') host.handleMessageFromNative?.(data.fromShell);
  });

  const tellAddress = () => tell({ pageMove: { address: window.location.href, isOpen: true } });
  tellAddress();
  navigation?.addEventListener('currententrychange', tellAddress);
  navigation?.addEventListener('navigate', event => {
    const { destination, formData, downloadRequest } = event as NavigateEvent;
    if (destination.sameDocument || downloadRequest !== null) return;
    const address = destination.url;
    // Who takes payments gets a form, and shows the next page in the same place.
    const isOutside = !siteOf(address) && !formData && event.cancelable;
    if (isOutside) event.preventDefault();
    tell({ pageMove: { address, isOutside } });
  });
}
