import { readInitialLink } from './incomingLinks';
import { settings } from './settings';
import { appAsyncStorage } from './storage';
import { isAndroid } from './target';

export { addDeepLinkListener, removeDeepLinkListener, resolveDynamicLink } from './incomingLinks';

const USED_LINK = 'initial-deep-link';

/** The link that started the app, if one did. Never fails. */
export async function getInitialDeepLink(): Promise<string | undefined> {
  try {
    const link = await readInitialLink();
    // Test tooling restarts the app with the same link; a login link works only once.
    if (settings.ENV_NAME === 'test' && isAndroid) {
      const used = await appAsyncStorage.getItem(USED_LINK);
      const isLogin = !!link?.includes('/login/');
      if (link && isLogin && link !== used) {
        await appAsyncStorage.setItem(USED_LINK, link);
        return link;
      }
      await appAsyncStorage.removeItem(USED_LINK);
      if (isLogin && link === used) return undefined;
    }
    return link;
  } catch {
    return undefined; // without the link the app opens at its home page
  }
}
