/*
 * Feeds the recent orders to the screen and keeps them fresh in several ways: a load when the page
 * comes to the front, a repeated look while a shown order is unfinished, and live updates.
 */
import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIntervalEffect } from '@/core/hooks';
import { useMissedMessages } from '@/core/socket';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { getVantorixExpressRecentOrders } from '../actions';
import { useOrderNews } from '../news';
import { isUnfinished, LOOK_AGAIN } from '../standing';
import { vantorixExpressRecentOrders } from './slice';

/**
 * Must stay below the 4 that the routine asks for, or hasMoreOrdersToView can never become true.
 */
const SHOWN = 3;

/** The newest orders. As long as one of them is under way, it is asked after. */
export function useRecentOrders() {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  const { data, isLoading, error } = useSelector(vantorixExpressRecentOrders.select);
  const ordersToShow = data?.slice(0, SHOWN) ?? [];
  const loadRecentOrders = (options?: { runInBackground: boolean }) =>
    void dispatch(getVantorixExpressRecentOrders(options));
  const lookAgain = () => loadRecentOrders({ runInBackground: true });

  // Depends on the focus alone. The load function is new on every render, so listing it would
  // start a load after each one.
  useEffect(() => {
    if (isInFront) loadRecentOrders();
  }, [isInFront]);
  useIntervalEffect(lookAgain, {
    interval: LOOK_AGAIN,
    shouldRunEffect: isInFront && ordersToShow.some(isUnfinished),
  });
  useOrderNews();
  useMissedMessages(lookAgain);
  return {
    ordersToShow,
    hasNoOrders: !isLoading && data?.length === 0,
    hasMoreOrdersToView: (data?.length ?? 0) > SHOWN,
    loadRecentOrders,
    loadingRecentOrders: isLoading,
    errorLoadingRecentOrders: error,
  };
}
