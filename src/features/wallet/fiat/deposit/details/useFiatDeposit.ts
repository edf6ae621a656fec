import { useContext, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ApiError } from '@/core/http';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { selectFiatDeposit } from '../slice';
import { fetchFiatDeposit, subscribeFiatDepositUpdates, unsubscribeFiatDepositUpdates } from './actions';

/** One deposit for its page: followed live as long as that is in front, and looked at again each time it comes there. */
export function useFiatDeposit(id: string) {
  const dispatch = useDispatch();
  const isFocused = useContext(FocusedContext);
  const fiatDeposit = useSelector(selectFiatDeposit(id));
  const [failure, setFailure] = useState<ApiError>();
  const load = () => void dispatch(fetchFiatDeposit({ id, callback: setFailure }));
  useEffect(() => {
    if (!isFocused) return;
    dispatch(subscribeFiatDepositUpdates({ id }));
    load();
    return () => void dispatch(unsubscribeFiatDepositUpdates({ id }));
  }, [dispatch, id, isFocused]);
  // News of it say that the servers are there again.
  useEffect(() => setFailure(undefined), [fiatDeposit]);
  return { fiatDeposit, failure, load };
}
