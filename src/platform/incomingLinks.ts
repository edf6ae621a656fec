/*
 * Passes on the links that open the app, at its start and while it runs, and finds the page behind
 * a forwarding link.
 */
import { Linking } from 'react-native';
import type { LinkService } from './records';
import { settings } from './settings';

type Handler = (event: { url: string }) => void;
const subscriptions = new Map<Handler, { remove(): void }>();

export const { readInitialLink, addDeepLinkListener, removeDeepLinkListener, resolveDynamicLink }: LinkService = {
  readInitialLink: async () => (await Linking.getInitialURL()) ?? undefined,
  addDeepLinkListener(handler) {
    // A second subscription would replace the first in the map, which could then no longer be
    // removed.
    if (!subscriptions.has(handler)) subscriptions.set(handler, Linking.addEventListener('url', handler));
  },
  removeDeepLinkListener(handler) {
    subscriptions.get(handler)?.remove();
    subscriptions.delete(handler);
  },
  async resolveDynamicLink(link) {
    if (!settings.DYNAMIC_LINK_HOST || !link.includes(settings.DYNAMIC_LINK_HOST)) return undefined;
    // `fetch` follows the forwarding, so `url` is the last address reached.
    const { url } = await fetch(link, { method: 'HEAD' }); // the host forwards to the page that is meant
    return url && url !== link ? { url } : undefined;
  },
};
