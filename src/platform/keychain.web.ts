import type { Keychain } from './records';

const entries = new Map<string, { account: string; secret: string }>();

/** Any script of the page could read what a browser stores, so secrets stay in memory. */
export const keychain: Keychain = {
  write: async (account, secret, service) => void entries.set(service, { account, secret }),
  read: async service => entries.get(service),
  remove: async service => void entries.delete(service),
};
