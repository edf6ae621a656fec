/*
 * Offers the available currencies for the prices. A choice goes two ways, into storage for later
 * visits and into the slice, from which the button reads its value back.
 */
import { useDispatch, useSelector } from 'react-redux';
import { reportError } from '@/core/analytics';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { SelectDropdownButton } from '@/ui/classic/SelectDropdownButton';
import { selectFiat } from './actions';
import { setSelectedCurrency, useAvailableFiats } from './currencies';
import { selectSelectedFiat } from './slice';

/** Chooses the currency of the prices, now and at the next visits. */
export const CoinListFiatSelectDropdown = withComponentMemo(() => {
  const dispatch = useDispatch();
  const choose = (currency: string) => {
    setSelectedCurrency(currency).catch(reportError); // a full disk: it holds for this visit
    // Does not wait for the saving, so the prices change at once, and a failed write is reported
    // without holding up the choice.
    dispatch(selectFiat(currency));
  };
  return (
    <SelectDropdownButton
      testID="fiat-dropdown-select"
      size="xs"
      alignRight
      toggleProps={{ variant: 'tertiary', borderRadius: 4 }}
      items={useAvailableFiats().map(value => ({ value, label: value.toUpperCase() }))}
      value={useSelector(selectSelectedFiat)}
      onSelect={choose}
    />
  );
}, 'CoinListFiatSelectDropdown');
