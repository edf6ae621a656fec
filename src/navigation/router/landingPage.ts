import { currentFiatToken, hasP2pMarket } from '@/core/amounts';
import { isPublishedFeature, type PublishedFeature, selectServerEnv, selectVantorixExpressEnabled } from '@/core/env';
import { selectCurrentUser, selectIsLoggedIn } from '@/core/session';
import type { RootState } from '@/core/store';
import { isNativeApp } from '@/platform/target';
import { hasPage, type PageName } from './pageList';

/** The website introduces some markets by a page of their own. */
function countryPage(state: RootState): PageName | undefined {
  if (isNativeApp) return undefined;
  const isPublished = (feature: PublishedFeature) => isPublishedFeature(feature, selectCurrentUser(state));
  const country = selectServerEnv(state, 'current_country');
  if (country === 'ng' && isPublished('new_landing_page_for_ng_market')) return 'landing.nigeria';
  if (country === 'za' && isPublished('new_landing_page_for_za_market')) return 'landing.southAfrica';
}

/** Strangers are greeted by the page of their country, where there is one. */
function homePage(state: RootState): PageName {
  const own = selectIsLoggedIn(state) ? undefined : countryPage(state);
  return own && hasPage(own) ? own : 'landing.home';
}

/** The page of an area of the exchange; nothing where the area is closed to the reader or is no area of its own. */
function areaPage(mode: string, state: RootState): PageName | undefined {
  const user = selectCurrentUser(state);
  const isPublished = (...features: PublishedFeature[]) => features.some(one => isPublishedFeature(one, user));

  switch (mode) {
    case 'transfer':
      return 'landing.transfer';
    case 'invest':
      return 'landing.invest';
    case 'forum':
    case 'news':
    case 'learn':
      return 'landing.forum';
    case 'r':
      return countryPage(state) ?? 'landing.country';
    case 'calculator':
      return 'landing.converter';
    case 'mission':
      return selectServerEnv(state, 'mission_offers_feature_enabled') ? 'root.missionOffers' : undefined;
    case 'swap':
      return 'root.swapForm';
    case 'pool':
      return isPublished('amm', 'amm_pool') ? 'root.pool' : undefined;
    case 'kovra':
      return 'landing.mining';
    case 'earn':
      return isPublished('earn') ? 'landing.earn' : undefined;
    case 'fiat-agency':
      return selectServerEnv(state, 'fiat_agency_enabled') && currentFiatToken() ? 'root.fiatAgency' : undefined;
    case 'lending':
      return isPublished('lending') ? 'root.lending' : undefined;
    case 'fixed-lending':
      return isPublished('fixed_lending') ? 'root.fixedLending.form' : undefined;
    case 'quick-buy-sell':
      return selectVantorixExpressEnabled(state) ? 'root.vantorixExpress.home' : undefined;
  }
}

/** Whether the front door of this mode shows what the mode promises, and not the home page in its place. */
export const isOpenArea = (mode: string, state: RootState) =>
  mode === 'home' || hasP2pMarket(mode) || areaPage(mode, state) !== undefined;

/** What the front door shows: the page of its area, the market of a coin, else the home page. */
export function landingPage(mode: string, state: RootState): PageName {
  const area = areaPage(mode, state);
  if (area) return area;
  if (!hasP2pMarket(mode)) return homePage(state);
  if (!isNativeApp && selectServerEnv(state, 'token_sale_enabled')) return 'landing.tokenSale';
  return isNativeApp && startsWithCoinList(state) && hasPage('landing.coinList')
    ? 'landing.coinList'
    : 'landing.market';
}

/** In some countries the phone app shows all coins first, and for some who test that. */
const startsWithCoinList = (state: RootState) =>
  selectServerEnv(state, 'landing_coin_list_enable_countries')?.[selectServerEnv(state, 'current_country', '')] ||
  selectCurrentUser(state)?.testing_features?.landing_coin_list;
