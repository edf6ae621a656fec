/*
 * Builds the frame's links as plain data, a text plus a route action, and drops those whose page
 * is not built. Both lists are functions, so the words, the current coin and the built pages are
 * looked up at each call and not once when the module loads.
 */
import { getCurrentCoin } from '@/core/amounts';
import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n';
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
 * Without a payload the key is still there, with the value undefined, and offered hands that
 * undefined on to isBuilt.
 */
export const toPage = (text: string, type: string, payload?: Record<string, unknown>): Entry => ({
  text,
  to: { type, payload },
});
/** What is not built has no entry. */
export const offered = <Any extends Entry>(entries: Any[]) => entries.filter(({ to }) => isBuilt(to.type, to.payload));

/** What the exchange offers, the most used first. */
export const areas = (): MenuEntry[] =>
  offered([
    { icon: 'p2p', ...toPage(translate('buy_and_sell'), 'root.landing', { mode: getCurrentCoin() }) },
    { icon: 'swap', ...toPage(translate('swap'), 'root.landing', { mode: 'swap' }) },
    { icon: 'earn', ...toPage(translate('earn'), 'root.landing', { mode: 'earn' }) },
    { icon: 'chat', ...toPage(translate('forum'), 'root.landing', { mode: 'forum' }) },
  ]);

/** Small print. */
export const companyPages = () =>
  offered([
    toPage(translate('fees_title'), 'root.fees'),
    toPage(translate('main_title_escrowService'), 'root.escrowService'),
    toPage(translate('footer_legal_policy'), 'root.policy', { page: 'terms' }),
  ]);
