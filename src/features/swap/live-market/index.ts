/** What swaps and pools are valued in, and what the user can give: live for as long as a screen is in front. */
import { useContext, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { fetchAllCoinAccounts, fetchAllFiatAccounts } from '@/core/accounts/actions';
import {
  fetchAmmPoolStates,
  fetchOrderBookPriceLevelStateChange,
  subscribeAccumulatedPriceLadderChanges,
  subscribeAmmPoolStateChanges,
  subscribeOrderBookPriceLevelStateChanges,
  unsubscribeAccumulatedPriceLadderChanges,
  unsubscribeAmmPoolStateChanges,
  unsubscribeOrderBookPriceLevelStateChanges,
} from '@/core/market/actions';
import { useIsLoggedIn } from '@/core/session';
import type { Action } from '@/core/store';
import { FocusedContext } from '@/navigation/location/FocusedContext';

type Put = () => Action;

/** Puts some actions each time the screen comes to the front, and others when it leaves it. */
export function useInFront(comes: Put[], leaves: Put[] = []) {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    if (!isInFront) return;
    for (const action of comes) dispatch(action());
    return () => {
      for (const action of leaves) dispatch(action());
    };
  }, [isInFront, dispatch]);
}

/** For pages that show the pools. Who tells somebody what an amount brings follows `useLiveQuotes`. */
export const useLivePools = () =>
  useInFront([subscribeAmmPoolStateChanges, fetchAmmPoolStates], [unsubscribeAmmPoolStateChanges]);

/** The pools, and what order books bring for any amount: enough to name a price. */
export function useLivePrices() {
  useLivePools();
  useInFront([subscribeAccumulatedPriceLadderChanges], [unsubscribeAccumulatedPriceLadderChanges]);
}

const books = [subscribeOrderBookPriceLevelStateChanges, fetchOrderBookPriceLevelStateChange];

/** All that an amount is quoted in: through the pools alone it would bring less than the exchange gives. */
export function useLiveQuotes() {
  useLivePrices();
  useInFront(books, [unsubscribeOrderBookPriceLevelStateChanges]);
}

/** What the user can give, as it is whenever the screen comes to the front. */
export function useFreshBalances() {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  const isLoggedIn = useIsLoggedIn();
  useEffect(() => {
    if (!isInFront || !isLoggedIn) return;
    dispatch(fetchAllCoinAccounts());
    dispatch(fetchAllFiatAccounts());
  }, [isInFront, isLoggedIn, dispatch]);
}
