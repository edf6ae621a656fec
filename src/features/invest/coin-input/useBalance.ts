/*
 * Asks the servers for the account of a currency and returns its available balance from the store,
 * so callers render again once the answer is there.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCoinAccount } from '@/core/accounts';
import { fetchCoinAccount, fetchFiatAccountByCurrency } from '@/core/accounts/actions';
import { isFiatCurrency } from '@/core/amounts';
import { useIsLoggedIn } from '@/core/session';

/** What the user can spend of a currency; nothing while that is not known. */
export function useBalance(currency: string) {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  useEffect(() => {
    // Guests have no account to ask for, and an empty currency names none.
    if (!isLoggedIn || !currency) return;
    dispatch(
      isFiatCurrency(currency)
        ? fetchFiatAccountByCurrency({ currency })
        : fetchCoinAccount({ coinCurrency: currency }),
    );
  }, [dispatch, isLoggedIn, currency]);
  return useCoinAccount(currency)?.available_balance;
}
