import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { fetchAllCoinAccounts, fetchAllFiatAccounts } from '@/core/accounts/actions';
import { fetchAmmPoolStates } from '@/core/market/actions';
import { useMissedMessages } from '@/core/socket';
import { followBalances, reloadBalances, unfollowBalances } from '../actions';

/** Loads the balances and keeps them as they are, until the page is closed. */
export function useLiveBalances(hasBanner: boolean) {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(followBalances());
    dispatch(fetchAllFiatAccounts());
    dispatch(fetchAmmPoolStates()); // they tell what can be swapped
    if (!hasBanner) dispatch(fetchAllCoinAccounts()); // else the banner asks for them
    return () => void dispatch(unfollowBalances());
  }, []);
  useMissedMessages(() => void dispatch(reloadBalances()));
}
