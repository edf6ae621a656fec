/*
 * Ties a page to the bank verification state: coming to the front subscribes and loads, going to
 * the back or unmounting unsubscribes. The stored facts are returned with load, for trying again.
 */
import { useContext, useEffect, useId } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useMissedMessages } from '@/core/socket';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import {
  loadCurrentBankVerifications,
  subscribeBankVerificationChanges,
  unsubscribeBankVerificationChanges,
} from './actions';
import { bankVerification } from './slice';

/** How the user's bank account stands, followed as long as this page is in front. */
export function useBankVerification() {
  const dispatch = useDispatch();
  // Marks this page's subscription, so that its cleanup doesn't end another page's.
  const page = useId();
  const isInFront = useContext(FocusedContext);
  const load = () => void dispatch(loadCurrentBankVerifications());
  useEffect(() => {
    if (!isInFront) return;
    // Comes before load, so that following has begun when the request starts.
    dispatch(subscribeBankVerificationChanges(page));
    load();
    return () => void dispatch(unsubscribeBankVerificationChanges(page));
  }, [dispatch, page, isInFront]);
  useMissedMessages(load);
  return { ...useSelector(bankVerification.select).bankVerification, load };
}
