/*
 * Gives a page its withdrawal and keeps it fresh in three ways: a channel while the page is in
 * front, a load after missed messages, and a timed load while the withdrawal is under way. The
 * result is read from a slice that all such pages share.
 */
import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { toLowerCase } from '@/core/amounts';
import { useIntervalEffect } from '@/core/hooks';
import { useMissedMessages } from '@/core/socket';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { shouldShowProcessingTime } from '../standing';
import { fetchEstimatedFiatWithdrawalDurations } from '../wizard/actions';
import {
  loadWithdrawalDetail,
  subscribeFiatWithdrawalDetailChannel,
  unsubscribeFiatWithdrawalDetailChannel,
} from './actions';
import { fiatWithdrawalDetail } from './slice';

/** In ms: a line can be dead before anybody says so. */
const SILENCE = 20_000;

/** The withdrawal that the page's address names, live as long as the page is in front. */
export function useFiatWithdrawal(id: number) {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  const { fiatWithdrawal: last, ...state } = useSelector(fiatWithdrawalDetail.select);
  // With 10 asked for and 9 still in the slice this is undefined, so nothing of 9 is drawn and the
  // load runs in the foreground.
  const fiatWithdrawal = last?.id === id ? last : undefined;
  const load = () => void dispatch(loadWithdrawalDetail({ id, inBackground: Boolean(fiatWithdrawal) }));
  useEffect(() => {
    if (!isInFront) return;
    dispatch(subscribeFiatWithdrawalDetailChannel({ id }));
    load();
    // This also runs when the id changes, before the next subscribe.
    return () => void dispatch(unsubscribeFiatWithdrawalDetailChannel());
  }, [dispatch, id, isInFront]);
  useMissedMessages(load);
  useIntervalEffect(load, {
    interval: SILENCE,
    shouldRunEffect: isInFront && shouldShowProcessingTime(fiatWithdrawal?.status),
  });

  const currency = toLowerCase(fiatWithdrawal?.currency);
  // It hangs on the currency alone, so a reload of the same withdrawal doesn't ask for the
  // durations again.
  useEffect(() => {
    if (currency) dispatch(fetchEstimatedFiatWithdrawalDurations({ currency, duration_format: 'text' }));
  }, [dispatch, currency]);
  return { fiatWithdrawal, load, ...state };
}
