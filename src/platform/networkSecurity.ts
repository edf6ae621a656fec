import { cookies } from './cookies';
import type { NetworkSecurity } from './records';

export const { embedSslPrivateSsl, injectCustomCookie }: NetworkSecurity = {
  // React Native's requests on iOS offer no place for a client's own certificate. Callers go on without.
  embedSslPrivateSsl: async () => {
    throw new Error('This build cannot present a client certificate.');
  },
  injectCustomCookie: async (cookie, domains = []) => {
    await Promise.all(domains.map(domain => cookies.set(domain, cookie)));
  },
};
