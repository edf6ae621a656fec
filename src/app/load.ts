import { gtmTracker, reportError } from '@/core/analytics';
import { findReachableDomain, saveActiveDomain } from '@/core/env/apiDomains';
import { SERVER_ENV } from '@/core/env/globals';
import { loadServerEnv, nextServerEnv } from '@/core/env/loadServerEnv';
import { throwWhenTimeOut } from '@/core/env/timers';
import { untilThere } from '@/core/load/untilThere';
import { type AppStore, assignStore, createAppStore } from '@/core/store';
import { askForFirstPrices } from '@/features/home/coin-list/requests';
import { askForFirstOffers } from '@/features/p2p/offers/landing/firstOffers';
import { everydayAreas, expectWords, loadTranslation, setLanguages } from '@/i18n/loadTranslation';
import { getCurrentLocale } from '@/i18n/locale';
import { readMarket } from '@/navigation/router/market';
import type { PageName } from '@/navigation/router/pageList';
import { browserPage } from '@/platform/browserPage';
import { isNativeApp, isTestEnv, isWeb } from '@/platform/target';
import { frontDoor, languages } from '@/words';
import type { Face } from './faces/record';
import { figuresArrived } from './figuresArrived';
import { pages } from './pages';

setLanguages(languages);

export interface Loaded {
  face: Face;
  appStore: AppStore;
  rehydrateStore: () => Promise<void>;
}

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

/** The page that an address opens most likely, told before anybody knows which areas this market has. */
function likelyPage(): PageName | undefined {
  const { mode = 'home', country, rest } = asked();
  if (rest?.startsWith('/offers/')) return 'root.offerDetails';
  if (rest) return /^\/\d+-/.test(rest) ? 'root.postDetails' : undefined;
  if (mode === 'home') return 'landing.home';
  // Another single word is the short address of another page, such as "/login".
  if (!country) return undefined;
  return mode === 'swap' ? 'root.swapForm' : 'landing.market';
}

/** Asks for the code of that page. The router asks again, and tells the reader when it does not arrive. */
function fetchLikelyPage() {
  const page = likelyPage();
  const isFrontDoor = page?.startsWith('landing.');
  // Whoever reads a post does not trade yet.
  if (page === 'root.postDetails') expectWords(['forum']);
  else if (page === 'landing.home') expectWords(['home'], frontDoor);
  else if (!isFrontDoor) expectWords(everydayAreas);
  if (!isWeb) return;
  // Every other page leans on them.
  const others = [() => import('./laterRoutes'), () => import('./userFeatures'), () => import('./coreFeatures')];
  for (const fetchCode of [page && pages[page], ...(isFrontDoor ? [] : others)]) fetchCode?.().catch(() => {});
}

async function fetchAll(): Promise<Face> {
  fetchLikelyPage();
  // Somebody may press what the server drew, and turn to another page before this one is there.
  const stopListening = isWeb && browserPage.onReturn(fetchLikelyPage);

  // The code comes while the servers answer.
  const { mode, country, locale } = asked();
  const first = likelyPage();
  let figures: Promise<void> | undefined;
  const askForFirstFigures = () => {
    if (first === 'landing.home') figures = askForFirstPrices();
    else if (first === 'landing.market') figures = askForFirstOffers(mode);
  };
  const [{ face }] = await Promise.all([loadFace(), loadFromAnyDomain(country, locale, askForFirstFigures)]);
  if (isWeb) await figuresArrived(figures);
  if (stopListening) stopListening();
  return face;
}

const loadFace = () =>
  untilThere<{ face: Face }>(() => (isNativeApp ? import('./faces/phone') : import('./faces/website')));

async function loadFromAnyDomain(...wanted: Parameters<typeof loadServerEnv>) {
  try {
    if (!isLoaded()) await loadServerEnv(...wanted);
    else await loadTranslation(getCurrentLocale());
  } catch (error) {
    if (isTestEnv) throw error;
    const domain = await findReachableDomain();
    if (domain) await saveActiveDomain(domain);
    if (!isLoaded()) await loadServerEnv(...wanted).catch(error => waitForLateAnswer(error, Boolean(domain)));
    await untilThere(() => loadTranslation(getCurrentLocale()));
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
