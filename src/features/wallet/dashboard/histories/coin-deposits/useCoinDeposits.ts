import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { useLiveList } from '@/navigation/location/useLiveList';
import { loadCoinDeposits, subscribeCoinDepositUpdates, unsubscribeCoinDepositUpdates } from './actions';
import { selectCoinDeposits, type Wanted } from './slice';

/** The deposits to a coin's wallet or to one address, live for as long as the screen is in front. Lists load them first. */
export function useCoinDeposits({ coinCurrency, address }: Wanted) {
  const dispatch = useDispatch();
  const shown = useSelector((state: RootState) => selectCoinDeposits(state, { coinCurrency, address }));
  const load = (params: object) => void dispatch(loadCoinDeposits({ ...params, coinCurrency, address }));
  useLiveList({
    subscribe: subscribeCoinDepositUpdates,
    unsubscribe: unsubscribeCoinDepositUpdates,
    reload: load,
  });
  return { ...shown, load };
}
