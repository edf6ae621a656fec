import { useContext, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { fetchAllCoinAccounts, fetchAllFiatAccounts } from '@/core/accounts/actions';
import {
  fetchOrderBookPriceLevelStateChange,
  fetchOrderBooks,
  subscribeOrderBookPriceLevelStateChanges,
  unsubscribeOrderBookPriceLevelStateChanges,
} from '@/core/market/actions';
import { useIsLoggedIn } from '@/core/session';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { useInFront, useLiveQuotes } from '@/swap/live-market';

const books = [fetchOrderBooks, subscribeOrderBookPriceLevelStateChanges, fetchOrderBookPriceLevelStateChange];

/** Follows the market that swaps are quoted in, as long as the screen is in front, and loads what the user can swap. */
export function useSwapMarket() {
  useLiveQuotes();
  useInFront(books, [unsubscribeOrderBookPriceLevelStateChanges]);
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  const isLoggedIn = useIsLoggedIn();
  useEffect(() => {
    if (!isInFront || !isLoggedIn) return;
    dispatch(fetchAllCoinAccounts());
    dispatch(fetchAllFiatAccounts());
  }, [isInFront, isLoggedIn, dispatch]);
}
