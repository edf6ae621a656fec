import { currentFiatToken, getP2pSupportedCoins } from '@/core/amounts';
import { isPublishedFeature, selectServerEnv, selectVantorixExpressEnabled } from '@/core/env';
import { selectCurrentUser } from '@/core/session';
import type { RootState } from '@/core/store';
import { isNativeApp } from '@/platform/target';
import { hasPage, type PageName } from './pageList';

/** What the front door shows in one area of the exchange. An area that is closed to the reader shows the general one. */
export function landingPage(mode: string, state: RootState): PageName {
  const user = selectCurrentUser(state);
  const env = <Value>(key: string) => selectServerEnv<Value>(state, key);
  const country = env<string>('current_country') ?? '';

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
      if (!isNativeApp && country === 'ng' && isPublishedFeature('new_landing_page_for_ng_market', user))
        return 'landing.nigeria';
      if (!isNativeApp && country === 'za' && isPublishedFeature('new_landing_page_for_za_market', user))
        return 'landing.southAfrica';
      return 'landing.country';
    case 'calculator':
      return 'landing.converter';
    case 'mission':
      if (env('mission_offers_feature_enabled')) return 'root.missionOffers';
      break;
    case 'swap':
      return 'root.swapForm';
    case 'pool':
      if (isPublishedFeature('amm', user) || isPublishedFeature('amm_pool', user)) return 'root.pool';
      break;
    case 'kovra':
      return 'landing.mining';
    case 'earn':
      if (isPublishedFeature('earn', user)) return 'landing.earn';
      break;
    case 'fiat-agency':
      if (env('fiat_agency_enabled') && currentFiatToken()) return 'root.fiatAgency';
      break;
    case 'lending':
      if (isPublishedFeature('lending', user)) return 'root.lending';
      break;
    case 'fixed-lending':
      if (isPublishedFeature('fixed_lending', user)) return 'root.fixedLending.form';
      break;
    case 'quick-buy-sell':
      if (selectVantorixExpressEnabled(state)) return 'root.vantorixExpress.home';
      break;
  }

  if (!isNativeApp) {
    const isMarket = getP2pSupportedCoins().includes(mode) || !hasPage('landing.home');
    return isMarket ? 'landing.market' : 'landing.home';
  }
  const isCoinList =
    env<Record<string, boolean>>('landing_coin_list_enable_countries')?.[country] ||
    user?.testing_features?.landing_coin_list;
  return isCoinList && hasPage('landing.coinList') ? 'landing.coinList' : 'landing.market';
}
