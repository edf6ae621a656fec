/*
 * Lets the user pick the currency for one side of a loan. The field decides which reserves are
 * listed, which title is shown and which half of the pair is changed; a choice goes to the store,
 * to the address if that names a pair, and then closes the dialog.
 */
import { useDispatch } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { stateGo } from '@/core/location/actions';
import { translate } from '@/i18n';
import { useRouteLocation } from '@/navigation';
import { SelectDialog } from '@/ui/atoms/SelectDialog';
import { CoinIconWithText } from '@/ui/components/CoinIconWithText';
import { setFixedLendingCurrencies } from './actions';
import { useFixedLending, useGetFixedLendingCurrencyPairParams } from './hooks';

interface Props {
  fieldName: 'borrowAmount' | 'collateralAmount';
  onDialogClose(): void;
}

/** The currencies that the field can have. */
export function LendingAssetsDialog({ fieldName, onDialogClose }: Props) {
  const dispatch = useDispatch();
  // Kept so that a choice can navigate to the same page with only the pair changed.
  const { type, payload } = useRouteLocation();
  const pair = useGetFixedLendingCurrencyPairParams();
  const isBorrowed = fieldName === 'borrowAmount';
  // A reserve may be open to one side only, so each field filters by its own flag.
  const reserves = useFixedLending().reserves.filter(one => (isBorrowed ? one.can_be_borrowed : one.can_be_collateral));

  const select = (currency: string) => {
    // The other half stays: with usdt borrowed against btc, choosing eth as collateral gives usdt
    // and eth.
    const next = { ...pair, [isBorrowed ? 'borrowCurrency' : 'collateralCurrency']: currency };
    dispatch(setFixedLendingCurrencies(next));
    // An address that names a pair counts more than what is in the store.
    if (payload.borrowCurrency) dispatch(stateGo({ type, payload: { ...payload, ...next } }));
    // Closing is left to the parent, since the dialog is open for as long as it is mounted.
    onDialogClose();
  };
  return (
    <SelectDialog
      isOpened
      testID="fixed-lending-assets"
      title={translate(isBorrowed ? 'fixed_lending_borrow_amount' : 'fixed_lending_collateral_amount')}
      items={reserves.map(({ currency, name }) => ({
        value: currency,
        label: <CoinIconWithText icon={currency}>{`${displayCurrency(currency)} · ${name}`}</CoinIconWithText>,
        testID: `asset-${currency}`,
      }))}
      value={isBorrowed ? pair.borrowCurrency : pair.collateralCurrency}
      onSelect={select}
      onClose={onDialogClose}
    />
  );
}
