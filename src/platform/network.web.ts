import type { NetworkService } from './records';

export const { listenNetworkAccess }: NetworkService = {
  listenNetworkAccess(handler) {
    const tell = () => handler(navigator.onLine);
    tell();
    window.addEventListener('online', tell);
    window.addEventListener('offline', tell);
    return () => {
      window.removeEventListener('online', tell);
      window.removeEventListener('offline', tell);
    };
  },
};
