import { useContext, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { fetchAllCoinAccounts } from '@/core/accounts/actions';
import {
  fetchAmmPoolStates,
  subscribeAccumulatedPriceLadderChanges,
  subscribeAmmPoolStateChanges,
  unsubscribeAccumulatedPriceLadderChanges,
  unsubscribeAmmPoolStateChanges,
} from '@/core/market/actions';
import { FocusedContext } from '@/navigation/location/FocusedContext';

/** Follows what orders are worth, and what their owner has, for as long as the page is in front. */
export function useLiveMarket() {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    if (!isInFront) return;
    dispatch(subscribeAmmPoolStateChanges());
    dispatch(subscribeAccumulatedPriceLadderChanges());
    dispatch(fetchAmmPoolStates());
    dispatch(fetchAllCoinAccounts());
    return () => {
      dispatch(unsubscribeAmmPoolStateChanges());
      dispatch(unsubscribeAccumulatedPriceLadderChanges());
    };
  }, [dispatch, isInFront]);
}
