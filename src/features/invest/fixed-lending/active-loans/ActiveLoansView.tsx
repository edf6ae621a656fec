/*
 * Chooses between an empty notice and the list of loans. While loading or after an error the list
 * is rendered even without items, since its withLoading wrapper receives those states.
 */
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import type { useFixedLendingActiveLoans } from '../hooks';
import { LoanItem, type LoanItemProps } from './LoanItem';

/**
 * Derived from the item's props, so an action added there is required here too.
 */
type LoanActions = Omit<LoanItemProps, 'loan'>;

interface Props extends LoanActions {
  activeLoans: ReturnType<typeof useFixedLendingActiveLoans>;
  handleFetchData: LoadedList['onLoad'];
}

export function ActiveLoansView({ activeLoans, handleFetchData, ...actions }: Props) {
  const { loading, items, error } = activeLoans;
  // Nobody may believe that they owe nothing only because the list did not come.
  if (!loading && !error && items.length === 0) return <EmptyBox title={translate('generic_empty')} />;
  return <ActiveLoanList {...activeLoans} {...actions} onLoad={handleFetchData} />;
}

/**
 * The actions are taken out by name: a new one has to be added here as well to reach the items.
 */
const ActiveLoanList = withLoading()(
  ({
    items,
    onRepayDebtScreen,
    onAddCollateralScreen,
  }: LoadedList & LoanActions & Pick<Props['activeLoans'], 'items'>) =>
    items.map(loan => <LoanItem key={loan.ref} {...{ loan, onRepayDebtScreen, onAddCollateralScreen }} />),
);
