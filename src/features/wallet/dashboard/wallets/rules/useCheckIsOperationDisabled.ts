import { useCallback } from 'react';
import { useServerEnv } from '@/core/env';
import type { WalletOperation } from '@/core/env/records';
import { useCurrentUser } from '@/core/session';

/** Tells whether the exchange has closed an operation for a currency, or for this user. */
export function useCheckIsOperationDisabled() {
  const isInContest = useCurrentUser()?.investment_contest_enabled;
  const fiats = useServerEnv('fiat_restrictions');
  const coins = useServerEnv('coin_restrictions');
  return useCallback(
    (operation: WalletOperation, currency: string) => {
      if (isInContest && (operation === 'deposit' || operation === 'withdrawal')) return true;
      if (fiats?.[operation]?.includes(currency)) return true;
      const closed = coins?.[operation] ?? [];
      // By network: the first one speaks for the coin. The form asks for each network by itself.
      const list = Array.isArray(closed) ? closed : Object.values(closed)[0];
      return !!list?.includes(currency);
    },
    [isInContest, fiats, coins],
  );
}
