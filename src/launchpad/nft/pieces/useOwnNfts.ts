import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { fetchAllCoinAccounts } from '@/core/accounts/actions';
import { useIsLoggedIn } from '@/core/session';

/** Looks up what the user owns, also when they log in while the page is open. */
export function useOwnNfts() {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  useEffect(() => {
    if (isLoggedIn) dispatch(fetchAllCoinAccounts());
  }, [isLoggedIn, dispatch]);
}
