import { useShouldShowRecurringBuyEntry } from '../menu/useMoreMenuItems';
import { BalanceNavItem } from './entries/BalanceNavItem';
import { CategoryNavItem } from './entries/CategoryNavItem';
import { HistoryNavItem } from './entries/HistoryNavItem';
import { PriceAlertsNavItem, RecurringBuyNavItem, WalletsNavItem } from './entries/pages';
import type { MenuProps } from './record';

/** What somebody has, and what they do with it. */
export const OwnMoneyEntries = ({ menuItems, closeMenu }: MenuProps) => (
  <>
    <BalanceNavItem />
    <WalletsNavItem onClick={closeMenu} />
    <HistoryNavItem onClick={closeMenu} />
    <PriceAlertsNavItem onClick={closeMenu} />
    {useShouldShowRecurringBuyEntry() && <RecurringBuyNavItem onClick={closeMenu} />}
    <CategoryNavItem icon="gauge" category={menuItems.find(({ name }) => name === 'dashboard')} onClick={closeMenu} />
  </>
);
