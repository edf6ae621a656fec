/*
 * Starts the phone's face in a browser with a short list of features and fetches the rest later.
 * `open` waits for the navigation's words alone; after the first screen `addOtherFeatures` brings
 * the full list into the same store.
 */
import { accountsFeature } from '@/core/accounts/feature';
import { appStateFeature } from '@/core/app-state/feature';
import { permissionsFeature } from '@/core/app-state/permissionsFeature';
import { untilThere } from '@/core/load/untilThere';
import { pushFeature } from '@/core/push/feature';
import { afterFirstScreen } from '@/core/socket/connection';
import type { AppStore } from '@/core/store';
import { loginFeature } from '@/features/account/login/feature';
import { loadWords } from '@/i18n';
import { phoneFeature } from '@/navigation/phone/feature';
import { PhoneRoot } from '@/navigation/phone/PhoneRoot';
import { offerPages } from '@/navigation/router/pageList';
import '@/ui/base/glyph/joinEverydayIcons';
import { firstFeatures } from '../firstFeatures';
import { pages } from '../pages';
import { userFeatures } from '../userFeatures';
import { withCoreFeatures } from './corePages';
import { connectPhone } from './phoneParts';
import type { Face } from './record';

connectPhone();
// After `connectPhone`, which offers the bare pages: in this list each page but home and market
// also brings the core features with it.
offerPages(withCoreFeatures(pages));

/** A browser fetches its code: what the first screen and a link into the app can do without comes after them. */
async function addOtherFeatures(store: AppStore) {
  // Imported here and not at the top, or the first screen would wait for this code too. The list
  // repeats features the face already has.
  const { features } = await import('../features');
  await Promise.all(features.map(store.addFeature));
}

export const face: Face = {
  Root: PhoneRoot,
  features: [
    ...firstFeatures,
    appStateFeature,
    ...userFeatures,
    accountsFeature,
    permissionsFeature,
    pushFeature,
    loginFeature,
    phoneFeature,
  ],
  async open(store) {
    await untilThere(() => loadWords('navigationPhone'));
    afterFirstScreen(() => void untilThere(() => addOtherFeatures(store)));
  },
};
