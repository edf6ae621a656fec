/*
 * Connects the list of lending requests to the store and keeps it up to date. Loads that the list
 * asks for go out through `handleFetchData`, while the interval here adds quiet ones as long as
 * the page has focus and a loaded request is under way.
 */
import { useContext } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIntervalEffect } from '@/core/hooks';
import { useOpenPage } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { isUnderWay } from '../standing';
import { getTransactions } from './actions';
import { lendingTransactions } from './slice';
import { TransactionListView } from './TransactionListView';

const ASK_EVERY = 3000;

export function LendingTransactionsPage() {
  const dispatch = useDispatch();
  const transactions = useSelector(lendingTransactions.select);
  const page = useOpenPage();
  const isInFront = useContext(FocusedContext);
  // What is under way comes to its end without a reload.
  const isMoving = transactions.transactions.some(isUnderWay);
  // Asks for the open page, not the first, since the answer replaces the whole list.
  useIntervalEffect(() => void dispatch(getTransactions.request({ page, isQuiet: true })), {
    interval: ASK_EVERY,
    shouldRunEffect: isInFront && isMoving,
  });
  return (
    <TransactionListView
      transactions={transactions}
      handleFetchData={wanted => void dispatch(getTransactions.request(wanted))}
    />
  );
}
