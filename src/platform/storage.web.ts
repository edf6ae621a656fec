import { siteStorage, tabStorage } from './browserStorage.web';
import type { DeviceStorage } from './records';

/** The two faces share an origin in the browser but are two apps: each keeps its own texts. */
const prefix = /^\/phone(\/|$)/.test(window.location.pathname) ? 'phone:' : '';
const read = (key: string) => siteStorage.getItem(prefix + key);

export const appAsyncStorage: DeviceStorage = {
  getItem: async key => read(key),
  setItem: async (key, text) => siteStorage.setItem(prefix + key, text),
  removeItem: async key => siteStorage.removeItem(prefix + key),
  multiGet: async keys => keys.map(key => [key, read(key)]),
  getAllKeys: async () =>
    siteStorage
      .keys()
      .filter(key => key.startsWith(prefix))
      .map(key => key.slice(prefix.length)),
};

export const windowStorage = {
  getItem: (key: string) => tabStorage.getItem(prefix + key),
  setItem: (key: string, text: string) => tabStorage.setItem(prefix + key, text),
};

/** Tells when another tab has changed what is kept under a key. */
export function whenStoredElsewhere(key: string, tell: () => void): () => void {
  const hear = (event: StorageEvent) => event.key === prefix + key && tell();
  window.addEventListener('storage', hear);
  return () => window.removeEventListener('storage', hear);
}
