import type { AnyAccount } from '@/core/accounts/records';
import { formatUniAmount } from '@/core/amounts';
import type { MenuItem } from './records';

/** Beside the heading of the user's own pages stands what the user has: in the coin in use, else in the country's money. */
export function addMenuBalances(items: MenuItem[], coinAccount?: AnyAccount, fiatAccount?: AnyAccount) {
  const account = coinAccount ?? fiatAccount;
  const dashboard = items.find(({ name }) => name === 'dashboard');
  if (!account || !dashboard) return;
  const { currency, available_balance, frozen_balance } = account;
  const amount = (value: typeof available_balance) => formatUniAmount(value, currency, { unitFormat: 'unit' });
  dashboard.balances = {
    available: amount(available_balance),
    ...(Number(frozen_balance) > 0 && { frozen: amount(frozen_balance) }),
  };
}
