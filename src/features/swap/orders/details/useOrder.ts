/*
 * Keeps one order up to date while its page is in front. The kind picks the slice and the actions,
 * an effect subscribes and loads, and leaving or changing the order unsubscribes.
 */
import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import type { OrderKind } from '../orderPage';
import { detailsOf } from './kinds';

/** The order that an address names, live for as long as its page is in front. */
export function useOrder(kind: OrderKind, ref: string) {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  const { slice, fetchSwap, subscribeSwapUpdates, unsubscribeSwapUpdates } = detailsOf[kind];
  const { swap, error } = useSelector(slice.select);
  const load = () => void dispatch(fetchSwap({ ref }));
  useEffect(() => {
    if (!isInFront || !ref) return;
    dispatch(subscribeSwapUpdates(ref));
    load();
    return () => void dispatch(unsubscribeSwapUpdates(ref));
  }, [dispatch, kind, ref, isInFront]);
  // The slice may still hold the order opened before, so another ref counts as not loaded yet.
  return { order: swap?.ref === ref ? swap : undefined, error, load };
}
