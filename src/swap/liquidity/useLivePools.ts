import { useContext, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import {
  fetchAmmPoolStates,
  subscribeAmmPoolStateChanges,
  unsubscribeAmmPoolStateChanges,
} from '@/core/market/actions';
import { FocusedContext } from '@/navigation/location/FocusedContext';

/** Keeps the pools' prices as they are now, for as long as the screen is in front. */
export function useLivePools() {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    if (!isInFront) return;
    dispatch(subscribeAmmPoolStateChanges());
    dispatch(fetchAmmPoolStates());
    return () => void dispatch(unsubscribeAmmPoolStateChanges());
  }, [dispatch, isInFront]);
}
