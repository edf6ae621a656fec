/*
 * Keeps pool states, price ladders and order book levels current while the screen is in front, and
 * loads the user's accounts when somebody is logged in. Two effects keep these apart, so a login
 * fetches the accounts without touching the subscriptions.
 */
import { useContext, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { fetchAllCoinAccounts, fetchAllFiatAccounts } from '@/core/accounts/actions';
import {
  fetchAmmPoolStates,
  fetchOrderBookPriceLevelStateChange,
  fetchOrderBooks,
  subscribeAccumulatedPriceLadderChanges,
  subscribeAmmPoolStateChanges,
  subscribeOrderBookPriceLevelStateChanges,
  unsubscribeAccumulatedPriceLadderChanges,
  unsubscribeAmmPoolStateChanges,
  unsubscribeOrderBookPriceLevelStateChanges,
} from '@/core/market/actions';
import { useIsLoggedIn } from '@/core/session';
import { FocusedContext } from '@/navigation/location/FocusedContext';

/** Follows the market that swaps are quoted in, as long as the screen is in front, and loads what the user can swap. */
export function useSwapMarket() {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  const isLoggedIn = useIsLoggedIn();
  useEffect(() => {
    if (!isInFront) return;
    // Subscribing goes ahead of fetching: the other way round, a change that falls between a fetch
    // and its subscription could be missed.
    dispatch(subscribeAmmPoolStateChanges());
    dispatch(subscribeAccumulatedPriceLadderChanges());
    dispatch(subscribeOrderBookPriceLevelStateChanges());
    dispatch(fetchAmmPoolStates());
    dispatch(fetchOrderBookPriceLevelStateChange());
    dispatch(fetchOrderBooks());
    // Runs when the screen leaves the front as well as on unmount, so a subscription added above
    // needs its counterpart here.
    return () => {
      dispatch(unsubscribeAmmPoolStateChanges());
      dispatch(unsubscribeAccumulatedPriceLadderChanges());
      dispatch(unsubscribeOrderBookPriceLevelStateChanges());
    };
  }, [isInFront, dispatch]);
  useEffect(() => {
    if (!isInFront || !isLoggedIn) return;
    dispatch(fetchAllCoinAccounts());
    dispatch(fetchAllFiatAccounts());
  }, [isInFront, isLoggedIn, dispatch]);
}
