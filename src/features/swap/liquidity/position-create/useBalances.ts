/*
 * Asks for the accounts of both coins and reads their balances from the account state. The effect
 * only starts the loads; the balances arrive through useCoinAccount in a later render.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCoinAccount } from '@/core/accounts';
import { fetchCoinAccount, fetchFiatAccountByCurrency } from '@/core/accounts/actions';
import { isFiatCurrency } from '@/core/amounts';
import { useIsLoggedIn } from '@/core/session';

/** What the user has of a pool's two coins; nothing while that is not known. */
export function useBalances({ token0, token1 }: { token0: string; token1: string }) {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  useEffect(() => {
    // Logging in changes a dependency, so the effect runs again and then asks.
    if (!isLoggedIn) return;
    for (const currency of [token0, token1])
      dispatch(
        isFiatCurrency(currency)
          ? fetchFiatAccountByCurrency({ currency })
          : fetchCoinAccount({ coinCurrency: currency }),
      );
  }, [dispatch, isLoggedIn, token0, token1]);
  return {
    token0: useCoinAccount(token0)?.available_balance,
    token1: useCoinAccount(token1)?.available_balance,
  };
}
