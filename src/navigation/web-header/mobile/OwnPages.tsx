/*
 * Lists the user's own pages for PhoneMenu: entries are written down here, go through offered, and
 * are drawn by MenuLinks. It does not look at the user itself; PhoneMenu leaves it out when nobody
 * is signed in.
 */
import { translate } from '@/i18n';
import { type MenuEntry, offered, toPage } from './areas';
import { MenuLinks } from './MenuLinks';

/**
 * A function, so that translate runs at each render; a constant would keep the texts from the
 * moment of import.
 */
const entries = (): MenuEntry[] => [
  { icon: 'gauge', ...toPage(translate('dashboard_overall'), 'root.dashboard') },
  { icon: 'wallet', ...toPage(translate('dashboard_wallet'), 'root.dashboard.wallets') },
  { icon: 'history', ...toPage(translate('tab_trades'), 'root.dashboard.escrow.trades', { tradeStatus: 'active' }) },
  { icon: 'list', ...toPage(translate('dashboard_escrow_offers'), 'root.dashboard.escrow.offers') },
  { icon: 'kyc', ...toPage(translate('main_title_kyc'), 'root.kyc') },
  { icon: 'gift', ...toPage(translate('invite_friend'), 'root.referral_program') },
  { icon: 'settings', ...toPage(translate('settings_title'), 'root.settings') },
  { icon: 'logout', ...toPage(translate('header_logout'), 'root.logout') },
];

/** What belongs to the signed-in user. */
export const OwnPages = () => <MenuLinks entries={offered(entries())} />;
