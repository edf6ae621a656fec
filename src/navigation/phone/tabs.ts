/*
 * Lists the phone's main tabs and keeps those that can be opened. The list is built once, when the
 * file loads, so whatever may change later stands in functions: the filter calls `to` for its
 * check, and `text` is left for the user of a tab to call.
 */
import { getCurrentCoin } from '@/core/amounts';
import { translate } from '@/i18n';
import type { RouteAction } from '../records';
import { hasPage } from '../router/pageList';
import { isBuilt } from '../router/pages';
import { ScreenName } from './names';

export interface Tab {
  screen: ScreenName;
  icon: string;
  /**
   * A plain string would hold on to the words from the time of loading.
   */
  text: () => string;
  to: () => RouteAction;
}

const landing = (mode: string) => ({ type: 'root.landing', payload: { mode } });

/** The places that are always one press away. */
const all: Tab[] = [
  { screen: ScreenName.HOME_SCREEN, icon: 'home', text: () => translate('tab_home'), to: () => landing('home') },
  {
    screen: ScreenName.P2P_LANDING_SCREEN,
    icon: 'p2p',
    text: () => translate('tab_market'),
    // With `btc` as the current coin this leads to the landing page with mode `btc`.
    to: () => landing(getCurrentCoin()),
  },
  { screen: ScreenName.SWAP_SCREEN, icon: 'swap', text: () => translate('swap'), to: () => landing('swap') },
  {
    screen: ScreenName.WALLETS_SCREEN,
    icon: 'wallet',
    text: () => translate('dashboard_wallet'),
    to: () => ({ type: 'root.dashboard.wallets' }),
  },
  {
    screen: ScreenName.ACCOUNT_SCREEN,
    icon: 'user',
    text: () => translate('tab_account'),
    to: () => ({ type: 'root.settings' }),
  },
];

/** Those that can be opened. The market is always there: it also says when it has no page. */
export const tabs = () =>
  all.filter(({ screen, to }) => {
    if (screen === ScreenName.P2P_LANDING_SCREEN) return true;
    // Home is looked up by the name of its page. The tabs below are judged by the state and
    // payload they lead to, for swap `root.landing` with mode `swap`.
    if (screen === ScreenName.HOME_SCREEN) return hasPage('landing.home');
    const { type, payload } = to();
    return isBuilt(type, payload);
  });
