/*
 * Builds the lists of links for the areas, the user's own pages and the small print. Each list is
 * a function, so translations and the current coin are read at the call and not when the module
 * loads. `entry` pairs a text with its route action, and `offered` then drops what isn't built.
 */
import { getCurrentCoin } from '@/core/amounts';
import { translate } from '@/i18n';
import type { RouteAction } from '../../records';
import { isBuilt } from '../../router/pages';

/** A page that the frame leads to. */
export interface Entry {
  text: string;
  to: RouteAction;
}
export interface MenuEntry extends Entry {
  icon: string;
}

/**
 * Without a payload the key is still there but undefined: `entry('Fees', 'root.fees')` leads to `{
 * type: 'root.fees', payload: undefined }`.
 */
const entry = (text: string, type: string, payload?: Record<string, unknown>): Entry => ({
  text,
  to: { type, payload },
});
/**
 * The payload is asked about too, because the areas share the type `root.landing` and differ only
 * in `mode`. The generic lets menu entries keep their icon.
 */
const offered = <Any extends Entry>(entries: Any[]) => entries.filter(({ to }) => isBuilt(to.type, to.payload));

/** What the exchange offers, the most used first. What is not built has no entry. */
export const areas = (): MenuEntry[] =>
  offered([
    { icon: 'p2p', ...entry(translate('buy_and_sell'), 'root.landing', { mode: getCurrentCoin() }) },
    { icon: 'swap', ...entry(translate('swap'), 'root.landing', { mode: 'swap' }) },
    { icon: 'earn', ...entry(translate('earn'), 'root.landing', { mode: 'earn' }) },
    { icon: 'chat', ...entry(translate('forum'), 'root.landing', { mode: 'forum' }) },
  ]);

/** What belongs to the signed-in user. */
export const ownPages = (): MenuEntry[] =>
  offered([
    { icon: 'wallet', ...entry(translate('dashboard_wallet'), 'root.dashboard.wallets') },
    { icon: 'history', ...entry(translate('tab_trades'), 'root.dashboard.escrow.trades', { tradeStatus: 'active' }) },
    { icon: 'list', ...entry(translate('dashboard_escrow_offers'), 'root.dashboard.escrow.offers') },
    { icon: 'kyc', ...entry(translate('main_title_kyc'), 'root.kyc') },
    { icon: 'gift', ...entry(translate('invite_friend'), 'root.referral_program') },
    { icon: 'settings', ...entry(translate('settings_title'), 'root.settings') },
    { icon: 'logout', ...entry(translate('header_logout'), 'root.logout') },
  ]);

/** Small print. */
export const companyPages = () =>
  offered([
    entry(translate('fees_title'), 'root.fees'),
    entry(translate('main_title_escrowService'), 'root.escrowService'),
    entry(translate('footer_legal_policy'), 'root.policy', { page: 'terms' }),
  ]);
