import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCoinAccount } from '@/core/accounts';
import { fetchAllCoinAccounts } from '@/core/accounts/actions';
import { usePrevious } from '@/core/hooks';
import { useIsLoggedIn } from '@/core/session';

/** Looks up what the user owns, also when they log in while the page is open, or buy from another device. */
export function useOwnNfts() {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  useEffect(() => {
    if (isLoggedIn) dispatch(fetchAllCoinAccounts());
  }, [isLoggedIn, dispatch]);

  // Only the wallet's own coins come by themselves. But NFTs are paid for with one of them.
  const usdt = useCoinAccount('usdt')?.available_balance;
  const before = usePrevious(usdt);
  useEffect(() => {
    const hasMoved = before !== undefined && usdt !== undefined && usdt !== before;
    if (hasMoved) dispatch(fetchAllCoinAccounts());
  }, [usdt, dispatch]);
}
