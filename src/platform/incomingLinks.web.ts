import type { LinkService } from './records';

type Handler = (event: { url: string }) => void;
const listeners = new Map<Handler, (event: Event) => void>();

/** Anybody can write the address: a bare path in it is trusted no more than a link of the exchange's from outside. */
const fromOutside = (link: string) => (link.startsWith('/') ? window.location.origin + link : link);

/**
 * The phone app in a browser is opened with a link by `/phone?link=<address>`, and gets later ones by an event:
 * `dispatchEvent(new CustomEvent('vantorix:link', { detail: address }))`.
 */
export const { readInitialLink, addDeepLinkListener, removeDeepLinkListener, resolveDynamicLink }: LinkService = {
  async readInitialLink() {
    const link = new URLSearchParams(window.location.search).get('link');
    return link ? fromOutside(link) : undefined;
  },
  addDeepLinkListener(handler) {
    if (listeners.has(handler)) return;
    const listener = (event: Event) => handler({ url: fromOutside((event as CustomEvent<string>).detail) });
    listeners.set(handler, listener);
    window.addEventListener('vantorix:link', listener);
  },
  removeDeepLinkListener(handler) {
    const listener = listeners.get(handler);
    if (listener) window.removeEventListener('vantorix:link', listener);
    listeners.delete(handler);
  },
  resolveDynamicLink: async () => undefined,
};
