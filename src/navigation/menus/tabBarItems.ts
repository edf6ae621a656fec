import { getCurrentCoin } from '@/core/amounts/coins';
import { translate } from '@/i18n';
import type { TabBarItem } from './records';

/** The main places of the exchange, always one press away on a phone. */
export const getMobileTabBarItems = (): TabBarItem[] => [
  { name: 'home', icon: 'home', text: translate('tab_home'), sref: 'root.landing', srefPayload: { mode: 'home' } },
  {
    name: 'market',
    icon: 'p2p',
    text: translate('tab_market'),
    sref: 'root.landing',
    srefPayload: { mode: getCurrentCoin() },
  },
  { name: 'swap', icon: 'swap', text: translate('swap'), sref: 'root.landing', srefPayload: { mode: 'swap' } },
  { name: 'wallets', icon: 'wallet', text: translate('dashboard_wallet'), sref: 'root.dashboard.wallets' },
  { name: 'account', icon: 'user', text: translate('tab_account'), sref: 'root.settings' },
];
