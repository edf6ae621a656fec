import type { PendingUpdate, UpdateService } from './records';

/**
 * A browser loads the newest code with the page. To see the app with a downloaded update, tell the window of one:
 * `dispatchEvent(new CustomEvent('vantorix:update', { detail: { appVersion: '1.1.0', label: 'v3' } }))`.
 */
export const { hasUpdates, restartApp, rollbackOldVersion, getInstalledUpdate, listenPendingUpdate }: UpdateService = {
  hasUpdates: false,
  restartApp: async () => window.location.reload(),
  rollbackOldVersion: async () => {},
  getInstalledUpdate: async () => undefined,
  listenPendingUpdate(handler) {
    const tell = (event: Event) => handler((event as CustomEvent<PendingUpdate>).detail);
    window.addEventListener('vantorix:update', tell);
    return () => window.removeEventListener('vantorix:update', tell);
  },
};
