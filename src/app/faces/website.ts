import { reportError } from '@/core/analytics';
import { askUntilThere, untilThere } from '@/core/load/untilThere';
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
const greetUser = (store: AppStore) =>
  addOrGoOn(
    async () => (await Promise.all([import('../userFeatures'), completeRoutes()]))[0],
    async ({ userFeatures }) => {
      await Promise.all(userFeatures.map(store.addFeature));
      store.dispatch(initUserData());
    },
  );

const joinShell = (store: AppStore) =>
  addOrGoOn(
    () => import('../phoneShell'),
    ({ joinPhoneShell }) => joinPhoneShell(store),
  );

/** The page opens without this part of the code, should it get lost: it is added as soon as it is there. */
const addOrGoOn = <Code>(load: () => Promise<Code>, add: (code: Code) => Promise<void>) =>
  new Promise<void>(goOn => void askUntilThere(load, code => add(code).catch(reportError).then(goOn), goOn));

offerRoutes(firstRoutes, () => import('../laterRoutes'));
offerPages(withCoreFeatures(pages));

export const face: Face = {
  Root: WebsiteRoot,
  features: firstFeatures,
  async open(store) {
    if (isInPhoneShell()) await joinShell(store);
    if (selectIsLoggedIn(store.getState())) await greetUser(store);
    await openFirstPage(store);
    afterFirstScreen(() => void untilThere(addCoreFeatures));
  },
};
