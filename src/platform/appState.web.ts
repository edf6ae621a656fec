/*
 * Derives the app's state from the page's visibility if isNativeApp holds. Otherwise it is always
 * 'active', so a listener is told once and nothing is subscribed.
 */
import type { AppStateService } from './records';
import { isNativeApp } from './target';

export const { currentAppState, listenAppState }: AppStateService = {
  currentAppState: () => (isNativeApp && document.visibilityState === 'hidden' ? 'background' : 'active'),
  listenAppState(handler) {
    const tell = () => handler(currentAppState());
    tell();
    if (!isNativeApp) return () => {};
    document.addEventListener('visibilitychange', tell);
    return () => document.removeEventListener('visibilitychange', tell);
  },
};
