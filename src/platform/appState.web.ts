import { isWeb } from './target';

/**
 * The website is always active: somebody who pays in another tab must not lose what happens to the trade meanwhile.
 * The phone app in a browser follows the tab, as a phone follows its screen.
 */
export const currentAppState = (): string =>
  isWeb || document.visibilityState === 'visible' ? 'active' : 'background';

export function onAppStateChange(changed: (state: string) => void) {
  const tell = () => changed(currentAppState());
  if (!isWeb) document.addEventListener('visibilitychange', tell);
  return () => document.removeEventListener('visibilitychange', tell);
}
