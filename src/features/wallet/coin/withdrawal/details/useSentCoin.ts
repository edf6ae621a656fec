import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { useMissedMessages } from '@/core/socket';
import type { RouteMatch } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { isCoinGift } from '../standing';
import {
  cancelCoinGift,
  cancelCoinWithdrawal,
  fetchCoinGift,
  fetchCoinWithdrawal,
  subscribeCoinGiftChanges,
  subscribeWithdrawalChanges,
  unsubscribeCoinGiftChanges,
  unsubscribeWithdrawalChanges,
} from './actions';
import { withdrawalCoinDetails } from './slice';

const ofWithdrawals = {
  fetch: fetchCoinWithdrawal,
  cancel: cancelCoinWithdrawal,
  subscribe: subscribeWithdrawalChanges,
  unsubscribe: unsubscribeWithdrawalChanges,
};
const ofGifts = {
  fetch: fetchCoinGift,
  cancel: cancelCoinGift,
  subscribe: subscribeCoinGiftChanges,
  unsubscribe: unsubscribeCoinGiftChanges,
};

/** Which one an address names. Whoever made the address up is asked for nothing but a number. */
export function namedBy({ id, withdrawalType }: RouteMatch['params']) {
  const isGift = isCoinGift({ withdrawal_type: withdrawalType });
  return { id: /^\d+$/.test(String(id)) ? Number(id) : 0, isGift, actions: isGift ? ofGifts : ofWithdrawals };
}

/** The withdrawal or gift that the page's address names, live. */
export function useSentCoin(params: RouteMatch['params']) {
  const dispatch = useDispatch();
  const { id, isGift, actions } = namedBy(params);
  const { loading, error, withdrawalItem: item, cancelling } = useSelector(withdrawalCoinDetails.select);
  const load = () => void dispatch(actions.fetch({ id }));
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    if (!isInFront) return;
    dispatch(actions.subscribe({ id }));
    load();
    return () => void dispatch(actions.unsubscribe());
  }, [dispatch, id, actions, isInFront]);
  useMissedMessages(load);
  // Whatever the answer, the page shows how its own one stands now: another may have been opened meanwhile.
  useUpdate(() => {
    if (isInFront && !cancelling) load();
  }, [cancelling]);
  return {
    loading,
    error,
    load,
    sent: item?.id === id && isCoinGift(item) === isGift ? item : undefined,
    cancelling,
    cancel: () => void dispatch(actions.cancel({ id })),
  };
}
