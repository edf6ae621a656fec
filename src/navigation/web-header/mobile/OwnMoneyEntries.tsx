/*
 * Lists the money rows of the newer menu: fixed ones first, then the rest of the dashboard as a
 * category taken from the built menu.
 */
import { exceptFor } from '../menu/exceptFor';
import { useShouldShowRecurringBuyEntry } from '../menu/useMoreMenuItems';
import { BalanceNavItem } from './entries/BalanceNavItem';
import { CategoryNavItem } from './entries/CategoryNavItem';
import { HistoryNavItem } from './entries/HistoryNavItem';
import { PriceAlertsNavItem, RecurringBuyNavItem, WalletsNavItem } from './entries/pages';
import type { MenuProps } from './record';

/**
 * Handed to exceptFor with the dashboard entry. The list belongs to the fixed rows above that
 * category, so change the two together.
 */
const NAMED_ABOVE = ['root.dashboard.wallets', 'root.dashboard.investments', 'root.dashboard.escrow.trades'];

/** What somebody has, and what they do with it. */
export const OwnMoneyEntries = ({ menuItems, closeMenu }: MenuProps) => {
  // Undefined when the built menu has no dashboard; the check below then passes undefined on
  // instead of calling exceptFor with it.
  const dashboard = menuItems.find(({ name }) => name === 'dashboard');
  return (
    <>
      <BalanceNavItem />
      <WalletsNavItem onClick={closeMenu} />
      <HistoryNavItem onClick={closeMenu} />
      <PriceAlertsNavItem onClick={closeMenu} />
      {useShouldShowRecurringBuyEntry() && <RecurringBuyNavItem onClick={closeMenu} />}
      <CategoryNavItem icon="gauge" category={dashboard && exceptFor(NAMED_ABOVE, dashboard)} onClick={closeMenu} />
    </>
  );
};
