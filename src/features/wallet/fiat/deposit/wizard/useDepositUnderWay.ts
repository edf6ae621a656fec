import { useContext, useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { fetchCurrentFiatDeposit, unsubscribeFiatDepositChannel } from '../actions';

/**
 * Leads to the deposit that the user has under way, whenever the page is opened or comes to the front again. Tells
 * whether there is none: until then nothing may order another by itself.
 */
export function useDepositUnderWay(currency: string) {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  const [isFree, setFree] = useState(false);
  useEffect(() => {
    if (!isInFront) return;
    dispatch(unsubscribeFiatDepositChannel()); // earlier orders are over, or their own pages follow them
    dispatch(fetchCurrentFiatDeposit({ currency, callback: () => setFree(true) }));
    return () => void dispatch(unsubscribeFiatDepositChannel()); // the page of what was ordered here follows it
  }, [dispatch, currency, isInFront]);
  return isFree;
}
