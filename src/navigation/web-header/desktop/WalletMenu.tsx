/*
 * Shows the total value above a list of links to the user's own pages. Settings from the server
 * and the store decide which rows are candidates, and `isBuilt` then drops those whose page isn't
 * there. The targets are constants below the component, read only when it renders.
 */
import { useSelector } from 'react-redux';
import { selectVantorixExpressEnabled, useServerEnv } from '@/core/env';
import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n';
import { Hr } from '@/ui/classic/Hr';
import { isBuilt } from '../../router/pages';
import { TotalValue } from '../menu/TotalValue';
import { MenuPanel } from './MenuPanel';
import { MenuRow } from './MenuRow';

/** What the user has all together, and the ways to it. Trades stand in the menu beside it. */
export function WalletMenu() {
  // This setting tells what is disabled, hence the negation: a falsy value leaves the investments
  // in the menu.
  const isSwingEnabled = !useServerEnv('disable_altcoin_investment');
  const isSwapEnabled = useServerEnv('swap_landing_published');
  const vantorixExpressEnabled = useSelector(selectVantorixExpressEnabled);
  // A feature that is off leaves a falsy value in its place, which `row &&` skips below; the order
  // of the others stays.
  const rows = [
    { icon: 'wallet', text: translate('dashboard_menu_wallet'), to: wallets },
    vantorixExpressEnabled && { icon: 'instant', text: translate('menu_express'), to: express },
    isSwapEnabled && { icon: 'swap', text: translate('dashboard_menu_swap_history'), to: swaps },
    { icon: 'bell', text: translate('menu_price_alerts'), to: alerts },
    isSwingEnabled && { icon: 'hammer', text: translate('dashboard_menu_swing_history'), to: investments },
  ];
  return (
    <>
      <TotalValue />
      <Hr size="sm" />
      <MenuPanel label={translate('dashboard_menu_title')}>
        {rows.map(row => row && isBuilt(row.to.type, row.to.payload) && <MenuRow key={row.text} {...row} />)}
      </MenuPanel>
    </>
  );
}

const wallets: RouteAction = { type: 'root.dashboard.wallets' };
const express: RouteAction = { type: 'root.vantorixExpress.history' };
/**
 * Swaps have no route of their own here: the query opens the landing page at the closed ones.
 */
const swaps: RouteAction = { type: 'root.landing', payload: { mode: 'swap' }, query: { tabStatus: 'closed' } };
const alerts: RouteAction = { type: 'root.priceAlert' };
const investments: RouteAction = { type: 'root.dashboard.investments' };
