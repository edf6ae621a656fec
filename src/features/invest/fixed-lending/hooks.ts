import { useSelector } from 'react-redux';
import { useLocationStateParams } from '@/navigation';
import { fixedLending } from './slice';

export const useFixedLending = () => useSelector(fixedLending.select);
export const useFixedLendingActiveLoans = () => useFixedLending().activeLoans;
/** The loan that the page's address names. The store may still hold the one that was open before. */
export const useFixedLendingLoanInfo = (ref: string) => {
  const { loanInfo } = useFixedLending();
  return loanInfo.ref === ref ? loanInfo : {};
};

/** What is borrowed against what: as the address names them, else as they were chosen last. */
export function useGetFixedLendingCurrencyPairParams() {
  const named = useLocationStateParams() as { borrowCurrency?: string; collateralCurrency?: string };
  const { borrowCurrency, collateralCurrency } = useFixedLending();
  return {
    borrowCurrency: named.borrowCurrency || borrowCurrency,
    collateralCurrency: named.collateralCurrency || collateralCurrency,
  };
}
