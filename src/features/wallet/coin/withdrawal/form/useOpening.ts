/*
 * Loads what the form needs to know about one coin while its screen is in front, and keeps a
 * subscription to network congestion for just that time.
 */
import { useContext, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { fetchCoinAccount, fetchDailyRemainingQuota } from '@/core/accounts/actions';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import {
  fetchCongestedNetworks,
  fetchEstimatedCoinWithdrawalDurations,
  fetchSavedAddresses,
  subscribeNetworkCongestionChanges,
  unsubscribeNetworkCongestionChanges,
} from '../actions';

/** Asks for what the form has to know, each time that it comes to the front. */
export function useOpening(coinCurrency: string) {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    // Behind another screen nothing is fetched; coming back runs the effect again, so balance and
    // quota are fresh.
    if (!isInFront) return;
    dispatch(fetchCoinAccount({ coinCurrency }));
    dispatch(fetchDailyRemainingQuota({ coinCurrency }));
    dispatch(fetchEstimatedCoinWithdrawalDurations());
    dispatch(fetchCongestedNetworks());
    dispatch(fetchSavedAddresses({ coin_currency: coinCurrency }));
    dispatch(subscribeNetworkCongestionChanges());
    // Also runs before the effect repeats for another coin, so subscriptions don't pile up.
    return () => void dispatch(unsubscribeNetworkCongestionChanges());
  }, [dispatch, isInFront, coinCurrency]);
}
