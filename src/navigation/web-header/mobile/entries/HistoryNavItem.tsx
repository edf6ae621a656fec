/*
 * Folds trades, swaps and investments under one row, each with its own target and the same
 * onClick. Swaps lead to the swap landing page with tabStatus closed in the query, while trades
 * open on the active ones.
 */
import { translate } from '@/i18n';
import { CollapsibleNavItem } from '../CollapsibleNavItem';
import type { EntryProps } from './record';

/**
 * Shared by the heading and the three rows below it.
 */
const icon = 'transaction-history';

/** What somebody did with their money. */
export const HistoryNavItem = ({ onClick }: EntryProps) => (
  <CollapsibleNavItem
    icon={icon}
    text={translate('trading_history')}
    items={[
      {
        name: 'trade',
        icon,
        text: translate('trading_history'),
        to: { type: 'root.dashboard.escrow.trades', payload: { tradeStatus: 'active' } },
        onClick,
      },
      {
        name: 'swap',
        icon,
        text: translate('dashboard_menu_swap_history'),
        to: { type: 'root.landing', payload: { mode: 'swap' }, query: { tabStatus: 'closed' } },
        onClick,
      },
      {
        name: 'swing',
        icon,
        text: translate('dashboard_menu_swing_history'),
        to: { type: 'root.dashboard.investments' },
        onClick,
      },
    ]}
  />
);
