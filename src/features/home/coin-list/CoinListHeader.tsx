import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { later } from '@/ui/shared/later';
import { selectFiat } from './actions';
import { nextFiat, useAvailableFiats } from './currencies';
import { LandingHeader } from './LandingHeader';
import type { SortingCriterion } from './records';
import { selectSelectedFiat } from './slice';

const ExpressHeader = later(
  async () => (await import('./express/ExpressHeader')).ExpressHeader,
  <View style={{ height: 44 }} />,
);

interface Props {
  /** Asks the picker for another order. */
  updateSortingCriteria?(criterion: SortingCriterion): void;
  forLandingPage?: boolean;
}

/** The head of a price list. A picker opens in the country's currency; a press on it shows the next one. */
export const CoinListHeader = withComponentMemo(({ updateSortingCriteria, forLandingPage }: Props) => {
  const dispatch = useDispatch();
  const fiats = useAvailableFiats();
  const fiatCurrency = useSelector(selectSelectedFiat);
  useEffect(() => {
    // The home page knows what its reader chose last.
    if (!forLandingPage) dispatch(selectFiat(fiats[0] as string));
  }, []);
  if (forLandingPage) return <LandingHeader fiatCurrency={fiatCurrency} />;
  return (
    <ExpressHeader
      fiatCurrency={fiatCurrency}
      onPriceClick={() => dispatch(selectFiat(nextFiat(fiats, fiatCurrency)))}
      updateSortingCriteria={updateSortingCriteria}
    />
  );
}, 'CoinListHeader');
