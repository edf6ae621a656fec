import { useFixedLending, useGetFixedLendingCurrencyPairParams } from '../hooks';
import { BorrowForm } from './BorrowForm';

export interface BorrowFormContainerProps {
  onToggleAssetDialog(fieldName: 'borrowAmount' | 'collateralAmount'): void;
  /** The money is there. */
  onDone(): void;
}

/** An old link may name a currency that is not lent any more: the first one that is stands in for it. */
export function BorrowFormContainer(props: BorrowFormContainerProps) {
  const { reserves } = useFixedLending();
  const { borrowCurrency, collateralCurrency } = useGetFixedLendingCurrencyPairParams();
  const lent = reserves.filter(({ can_be_borrowed }) => can_be_borrowed);
  const secure = reserves.filter(({ can_be_collateral }) => can_be_collateral);
  const borrowed = lent.find(({ currency }) => currency === borrowCurrency) ?? lent[0];
  const standsOn = secure.find(({ currency }) => currency === collateralCurrency) ?? secure[0];
  if (!borrowed || !standsOn) return null;
  // An amount of one currency says nothing in another.
  return <BorrowForm key={borrowed.currency} {...props} {...{ borrowed, standsOn }} />;
}
