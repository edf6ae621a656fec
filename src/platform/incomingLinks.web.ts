import type { LinkService } from './records';

type Handler = (event: { url: string }) => void;
const listeners = new Map<Handler, (event: Event) => void>();

/**
 * The phone app in a browser is opened with a link by `/phone?link=<address>`, and gets later ones by an event:
 * `dispatchEvent(new CustomEvent('vantorix:link', { detail: address }))`.
 */
export const { readInitialLink, addDeepLinkListener, removeDeepLinkListener, resolveDynamicLink }: LinkService = {
  readInitialLink: async () => new URLSearchParams(window.location.search).get('link') ?? undefined,
  addDeepLinkListener(handler) {
    if (listeners.has(handler)) return;
    const listener = (event: Event) => handler({ url: (event as CustomEvent<string>).detail });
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
