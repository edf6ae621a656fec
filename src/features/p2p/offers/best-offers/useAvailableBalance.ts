import { useCoinAccount } from '@/core/accounts';
import { useServerEnv } from '@/core/env';

/** What the user can spend of a currency, of the country's own money without one. Not known is no balance, not 0. */
export function useAvailableBalance(asked?: string) {
  const here = useServerEnv('current_currency', '');
  const currency = asked ?? here;
  return { balance: useCoinAccount(currency.toLowerCase())?.available_balance, currency };
}
