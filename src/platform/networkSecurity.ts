import type { NetworkSecurity } from './records';

export { canReachUrl } from './canReachUrl';

export const { embedSslPrivateSsl, injectCustomCookie }: NetworkSecurity = {
  embedSslPrivateSsl: async () => {
    throw new Error('This build cannot present a client certificate.');
  },
  injectCustomCookie: async () => {
    throw new Error('This build cannot set cookies for other domains.');
  },
};
