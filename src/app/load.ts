import { gtmTracker, reportError } from '@/core/analytics';
import { findReachableDomain, saveActiveDomain } from '@/core/env/apiDomains';
import { SERVER_ENV } from '@/core/env/globals';
import { leaveDeadDomain } from '@/core/env/leaveDeadDomain';
import { loadServerEnv, nextServerEnv } from '@/core/env/loadServerEnv';
import { throwWhenTimeOut, waitForTimeOut } from '@/core/env/timers';
import { onDeadDomain } from '@/core/http';
import { type AppStore, assignStore, createAppStore } from '@/core/store';
import { askForFirstPrices } from '@/home/coin-list/requests';
import { everydayAreas, expectWords, loadTranslation, setLanguages } from '@/i18n/loadTranslation';
import { getCurrentLocale } from '@/i18n/locale';
import { readMarket } from '@/navigation/router/market';
import { askForFirstOffers, firstOffersArrived } from '@/p2p/offers/landing/firstOffers';
import { browserPage } from '@/platform/browserPage';
import { isNativeApp, isTestEnv, isWeb } from '@/platform/target';
import { languages } from '@/words';
import type { Face } from './faces/record';
import { pages } from './pages';

setLanguages(languages);
onDeadDomain(() => void leaveDeadDomain());

export interface Loaded {
  face: Face;
  appStore: AppStore;
  rehydrateStore: () => Promise<void>;
}

/** Who waits longer with nothing to read, in ms, sees the rest of the page first. */
const LONGEST_WAIT = 1000;

let begun: Promise<Face> | undefined;

/** Asks the servers before there is anything to draw with: on a slow phone that takes as long as their answer. */
export function beginLoading() {
  begun = fetchAll();
  begun.catch(() => {}); // whoever takes it over hears of the failure
}

/** Everything that the app cannot start without: the server environment, the code of this face and the store. */
export async function load(): Promise<Loaded> {
  const fetching = begun ?? fetchAll();
  begun = undefined;
  const face = await fetching;
  return { face, ...openStore(face) };
}

/** What the reader's address asks for; the phone app opens with its home page. */
const asked = (): Partial<ReturnType<typeof readMarket>> =>
  isWeb ? readMarket(browserPage.current().address) : { rest: '' };

async function fetchAll(): Promise<Face> {
  const { mode, country, locale, rest } = asked();
  const isHome = rest === '' && (!mode || mode === 'home');
  // A single word is the short address of another page, such as "/login".
  const isMarket = rest === '' && !isHome && Boolean(country);
  // Most visits begin at one of these. Its page is on the way before anybody knows whether it is the one to show.
  const first = isHome ? 'landing.home' : isMarket && 'landing.market';
  if (first && isWeb) pages[first]?.().catch(() => {}); // the router asks again and tells the reader
  if (!first) {
    expectWords(...everydayAreas);
    // Every other page leans on them. It asks again, and tells the reader when they do not arrive.
    const others = [
      () => import('@/navigation/routes/laterRoutes'),
      () => import('./userFeatures'),
      () => import('./coreFeatures'),
    ];
    if (isWeb) for (const fetchCode of others) fetchCode().catch(() => {});
  }

  // The code comes while the servers answer.
  let prices: Promise<void> | undefined;
  const askForFirstFigures = () => {
    if (isHome) prices = askForFirstPrices();
    else if (isMarket) askForFirstOffers(mode);
  };
  const [{ face }] = await Promise.all([loadFace(), loadFromAnyDomain(country, locale, askForFirstFigures)]);
  // Nothing moves when the page takes the place of what the server drew, or begins with its prices.
  if (isWeb) await (isHome ? Promise.race([prices, waitForTimeOut(LONGEST_WAIT)]) : firstOffersArrived());
  return face;
}

async function loadFace(): Promise<{ face: Face }> {
  try {
    return await (isNativeApp ? import('./faces/phone') : import('./faces/website'));
  } catch (error) {
    reportError(error);
    throw new Error('Network request failed!'); // whoever reads it knows no modules
  }
}

async function loadFromAnyDomain(...wanted: Parameters<typeof loadServerEnv>) {
  try {
    if (!isLoaded()) await loadServerEnv(...wanted);
    else await loadTranslation(getCurrentLocale());
  } catch (error) {
    if (isTestEnv) throw error;
    const domain = await findReachableDomain();
    if (domain) await saveActiveDomain(domain);
    if (!isLoaded()) await loadServerEnv(...wanted).catch(error => waitForLateAnswer(error, Boolean(domain)));
    await loadTranslation(getCurrentLocale());
  }
}

const isLoaded = () => !!SERVER_ENV.current_country;

/** In ms: each try waits longer than the one before. */
let patience = 5000;

/** A busy server answers when nobody waits for it any more. Its answer is as good as one in time. */
async function waitForLateAnswer(error: Error, isSomebodyThere: boolean) {
  if (isLoaded()) return;
  if (!isSomebodyThere) throw error;
  const limit = patience;
  patience *= 2;
  await Promise.race([nextServerEnv(), throwWhenTimeOut(limit, error.message)]);
}

let opened: ReturnType<typeof createAppStore> | undefined;

/** One store as long as the app runs. Its first state reads the server environment, which is there by now. */
function openStore({ features }: Face) {
  opened ??= createAppStore({ features, report: reportError, middlewares: isWeb ? [gtmTracker.middleware] : [] });
  assignStore(opened.appStore);
  return opened;
}
