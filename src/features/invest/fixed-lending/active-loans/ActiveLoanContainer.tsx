/*
 * Connects the loan list to the store, to live updates and to navigation. The view and useLiveList
 * get the same load handler, so both end in one fetch action. Opening a loan passes just its ref
 * to the next page.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useStateGo } from '@/core/location';
import { useLiveList } from '@/navigation/location/useLiveList';
import { fetchFixedLendingActionLoans, subscribeFixedLoans, unsubscribeFixedLoans } from '../actions';
import { useFixedLendingActiveLoans } from '../hooks';
import type { FixedLoan } from '../records';
import { ActiveLoansView } from './ActiveLoansView';

/** The user's running loans, live. */
export function ActiveLoanContainer() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const activeLoans = useFixedLendingActiveLoans();
  const handleFetchData = ({ page }: { page?: number }) => void dispatch(fetchFixedLendingActionLoans({ page }));
  useLiveList({ subscribe: subscribeFixedLoans, unsubscribe: unsubscribeFixedLoans, reload: handleFetchData });
  // An empty list has nothing that would load it: somebody may have borrowed since.
  useEffect(() => {
    // Checked once, with the values at mount. A load that is already running is not doubled.
    if (!activeLoans.loading && activeLoans.items.length === 0) handleFetchData({});
  }, []);
  // Takes the route first and the loan later, so one helper makes both handlers.
  const open = (type: string) => (loan: FixedLoan) => stateGo({ type, payload: { ref: loan.ref } });
  return (
    <ActiveLoansView
      {...{ activeLoans, handleFetchData }}
      onRepayDebtScreen={open('root.fixedLending.repay')}
      onAddCollateralScreen={open('root.fixedLending.addCollateral')}
    />
  );
}
