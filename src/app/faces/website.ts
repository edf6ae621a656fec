import { reportError } from '@/core/analytics';
import { selectIsLoggedIn } from '@/core/session';
import { initUserData } from '@/core/session/actions';
import { afterFirstScreen } from '@/core/socket/connection';
import type { AppStore } from '@/core/store';
import { offerPages } from '@/navigation/router/pageList';
import { completeRoutes, offerRoutes } from '@/navigation/routes';
import { exists as isInPhoneShell } from '@/navigation/shell-bridge/presence';
import { openFirstPage } from '@/navigation/website/openFirstPage';
import { WebsiteRoot } from '@/navigation/website/WebsiteRoot';
import { firstFeatures } from '../firstFeatures';
import { firstRoutes } from '../firstRoutes';
import { pages } from '../pages';
import { addCoreFeatures, withCoreFeatures } from './corePages';
import type { Face } from './record';

/** Looks after whoever is signed in. Strangers, who wait for all code at their first visit, need none of this. */
async function greetUser(store: AppStore) {
  const [{ userFeatures }] = await Promise.all([import('../userFeatures'), completeRoutes()]);
  await Promise.all(userFeatures.map(store.addFeature));
  store.dispatch(initUserData());
}

const joinShell = async (store: AppStore) => (await import('../phoneShell')).joinPhoneShell(store);

offerRoutes(firstRoutes, () => import('../laterRoutes'));
offerPages(withCoreFeatures(pages));

export const face: Face = {
  Root: WebsiteRoot,
  features: firstFeatures,
  async open(store) {
    // The page opens without the phone app around it, should this part of the code not arrive.
    if (isInPhoneShell()) await joinShell(store).catch(reportError);
    if (selectIsLoggedIn(store.getState())) await greetUser(store).catch(reportError);
    await openFirstPage(store);
    afterFirstScreen(() => void addCoreFeatures().catch(reportError));
  },
};
