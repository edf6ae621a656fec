import { useContext, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentUserId } from '@/core/accounts';
import { useUpdate } from '@/core/hooks';
import { useMissedMessages } from '@/core/socket';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { earnHoldingChanged, subscribeHoldings, unsubscribeHoldings } from './actions';

/** Keeps what the reader has in funds as it stands at the servers, for as long as the screen is in front. */
export function useHoldingNews() {
  const dispatch = useDispatch();
  const reader = useCurrentUserId();
  const isInFront = useContext(FocusedContext);
  const ask = () => void dispatch(earnHoldingChanged());
  useEffect(() => {
    if (!reader || !isInFront) return;
    dispatch(subscribeHoldings());
    return () => void dispatch(unsubscribeHoldings());
  }, [dispatch, reader, isInFront]);
  useUpdate(() => {
    if (isInFront) ask();
  }, [isInFront]);
  useMissedMessages(ask);
}
