import type { NetworkSecurity } from './records';

export { canReachUrl } from './canReachUrl';

/** A browser looks after certificates and cookies itself and lets no page do it. */
export const { embedSslPrivateSsl, injectCustomCookie }: NetworkSecurity = {
  embedSslPrivateSsl: async () => {},
  injectCustomCookie: async () => {},
};
