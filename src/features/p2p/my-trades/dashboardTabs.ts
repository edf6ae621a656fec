/*
 * Builds the dashboard's tabs and finds the one that an address belongs to. Both sides make the
 * same kind of key, the route's type plus the trade status where there is one, and a tab is found
 * only while the two agree.
 */
import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n/translate';

const TRADES = 'root.dashboard.escrow.trades';

/** Every tab opens a page; trades have one for each way in which they can stand. */
export function dashboardTabs(mode?: string, hasFollowing = false) {
  const tab = (text: string, icon: string, to: RouteAction) => {
    const tradeStatus = to.payload?.tradeStatus;
    // The four trade tabs share one route type, so the status is added to tell them apart:
    // 'active' gives root.dashboard.escrow.trades.active.
    return { text, iconProps: { icon, size: 24 }, value: tradeStatus ? `${to.type}.${tradeStatus}` : to.type, to };
  };
  const trades = (text: string, icon: string, tradeStatus: string) =>
    tab(text, icon, { type: TRADES, payload: { tradeStatus, mode } });
  return [
    trades(translate('pending'), 'peniding-trade', 'active'),
    trades(translate('disputed'), 'square-exclamation', 'disputed'),
    trades(translate('cancelled'), 'cancel-trade', 'closed'),
    trades(translate('completed'), 'complete-trade', 'completed'),
    tab(translate('dashboard_escrow_offers'), 'ads', { type: 'root.dashboard.escrow.offers', payload: { mode } }),
    ...(hasFollowing
      ? [tab(translate('following'), 'followed-trade', { type: 'root.dashboard.escrow.following_trades' })]
      : []),
  ];
}

/** The first tab where the address names none. */
export function selectedTab(tabs: ReturnType<typeof dashboardTabs>, type: string, tradeStatus?: string) {
  // Without a status this ends in '.undefined', which matches no tab, so the pending one is taken.
  const open = type === TRADES ? `${type}.${tradeStatus}` : type;
  return (tabs.find(({ value }) => value === open) ?? tabs[0])?.value;
}
