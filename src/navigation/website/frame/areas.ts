import { getCurrentCoin } from '@/core/amounts';
import { translate } from '@/i18n';
import type { RouteAction } from '../../records';
import { isBuilt } from '../../router/pages';

export interface Entry {
  text: string;
  to: RouteAction;
}

const entry = (text: string, type: string, payload?: Record<string, unknown>): Entry => ({
  text,
  to: { type, payload },
});
const offered = (entries: Entry[]) => entries.filter(({ to }) => isBuilt(to.type, to.payload));

/** What the exchange offers, the most used first. What is not built has no entry. */
export const areas = () =>
  offered([
    entry(translate('buy_and_sell'), 'root.landing', { mode: getCurrentCoin() }),
    entry(translate('swap'), 'root.landing', { mode: 'swap' }),
    entry(translate('earn'), 'root.landing', { mode: 'earn' }),
    entry(translate('forum'), 'root.landing', { mode: 'forum' }),
  ]);

/** What belongs to the signed-in user. */
export const ownPages = () =>
  offered([
    entry(translate('dashboard_wallet'), 'root.dashboard.wallets'),
    entry(translate('dashboard_trade_history_and_ads'), 'root.dashboard.escrow.trades', { tradeStatus: 'active' }),
    entry(translate('dashboard_escrow_offers'), 'root.dashboard.escrow.offers'),
    entry(translate('main_title_kyc'), 'root.kyc'),
    entry(translate('invite_friend'), 'root.referral_program'),
    entry(translate('settings_title'), 'root.settings'),
    entry(translate('header_logout'), 'root.logout'),
  ]);

/** Small print. */
export const companyPages = () =>
  offered([
    entry(translate('fees_title'), 'root.fees'),
    entry(translate('main_title_escrowService'), 'root.escrowService'),
    entry(translate('footer_legal_policy'), 'root.policy', { page: 'terms' }),
  ]);
