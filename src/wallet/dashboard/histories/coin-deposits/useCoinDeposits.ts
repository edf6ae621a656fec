import { useContext, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/app-state';
import { useMissedMessages } from '@/core/socket';
import type { RootState } from '@/core/store';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { loadCoinDeposits, subscribeCoinDepositUpdates, unsubscribeCoinDepositUpdates } from './actions';
import { selectCoinDeposits, type Wanted } from './slice';

/** The deposits to a coin's wallet or to one address, live for as long as the screen is in front. Lists load them first. */
export function useCoinDeposits({ coinCurrency, address }: Wanted) {
  const dispatch = useDispatch();
  const isFocused = useContext(FocusedContext);
  const shown = useSelector((state: RootState) => selectCoinDeposits(state, { coinCurrency, address }));
  const load = (params: object) => void dispatch(loadCoinDeposits({ ...params, coinCurrency, address }));
  const reload = () => load({ page: shown.meta?.current_page });
  // Before the list loads: nothing can come between the two.
  useLayoutEffect(() => {
    if (!isFocused) return;
    dispatch(subscribeCoinDepositUpdates());
    return () => void dispatch(unsubscribeCoinDepositUpdates());
  }, [isFocused, dispatch]);
  useUpdate(() => {
    if (isFocused) reload();
  }, [isFocused]);
  useMissedMessages(reload);
  return { ...shown, load };
}
