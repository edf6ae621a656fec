/*
 * Dispatches the start of the app on mounting, then passes changes of the app's state and of the
 * network to the store until it is unmounted.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { NativeAppActions } from '@/core/app-state/actions';
import { listenAppState } from '@/platform/appState';
import { listenNetworkAccess } from '@/platform/network';

const { changeNativeAppState, changeNetworkAccess, startApp } = NativeAppActions;

/** Starts the app's lifecycle, and tells it what the device says from then on. */
export function useDeviceEvents() {
  const dispatch = useDispatch();
  useEffect(() => {
    // Comes before the listeners, so whatever they report, even at once, reaches the store after
    // the start.
    dispatch(startApp());
    const stopAppState = listenAppState(state => dispatch(changeNativeAppState.request(state)));
    const stopNetwork = listenNetworkAccess(isConnected => dispatch(changeNetworkAccess(isConnected)));
    return () => {
      stopAppState();
      stopNetwork();
    };
  }, [dispatch]);
}
