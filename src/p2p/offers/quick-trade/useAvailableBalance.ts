import { useSelector } from 'react-redux';
import { selectCoinAccount } from '@/core/accounts';
import { useServerEnv } from '@/core/env';
import { selectUserId } from '@/core/session';
import type { RootState } from '@/core/store';

/** What the user can spend of a currency, of the country's own money without one. Not known is no balance, not 0. */
export function useAvailableBalance(asked?: string) {
  const here = useServerEnv('current_currency', '');
  const currency = asked ?? here;
  const account = useSelector((state: RootState) =>
    selectCoinAccount(state, selectUserId(state), currency.toLowerCase()),
  );
  return { balance: account?.available_balance, currency };
}
