import { withBalances } from '../../menu/withBalances';

/** What everything that somebody has here is worth. */
export const BalanceNavItem = withBalances(async () => (await import('../../menu/TotalValue')).TotalValue);
