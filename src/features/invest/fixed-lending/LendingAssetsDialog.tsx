/*
 * Lets the user pick the currency for one side of a loan. The side decides which reserves are
 * offered, which title is shown and which half of the pair is replaced. A pick goes to the store,
 * then into the address if that names a pair, and at last closes the dialog.
 */
import { useDispatch } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { buildLocation, requestUpdateLocation, useRouteLocation } from '@/navigation';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { SelectDialog } from '@/ui/classic/SelectDialog';
import { setFixedLendingCurrencies } from './actions';
import { useFixedLending, useGetFixedLendingCurrencyPairParams } from './hooks';

interface Props {
  fieldName: 'borrowAmount' | 'collateralAmount';
  onDialogClose(): void;
}

/** The currencies that the field can have. */
export function LendingAssetsDialog({ fieldName, onDialogClose }: Props) {
  const dispatch = useDispatch();
  const { type, payload, query } = useRouteLocation();
  const pair = useGetFixedLendingCurrencyPairParams();
  const isBorrowed = fieldName === 'borrowAmount';
  // A reserve may serve one side and not the other, so the two lists can differ.
  const reserves = useFixedLending().reserves.filter(one => (isBorrowed ? one.can_be_borrowed : one.can_be_collateral));

  const select = (currency: string) => {
    // Replaces one half and keeps the other: with USDT against BTC, picking ETH as collateral
    // gives USDT against ETH.
    const next = { ...pair, [isBorrowed ? 'borrowCurrency' : 'collateralCurrency']: currency };
    dispatch(setFixedLendingCurrencies(next));
    // An address that names a pair counts more than what is in the store. The form stays, with all that was typed.
    if (payload.borrowCurrency) {
      // The new pair is spread after the payload, or the currencies of the old address would win.
      const named = { ...payload, ...next, redirect: true, noScrollTop: true };
      dispatch(requestUpdateLocation(buildLocation({ type, payload: named, meta: { query } })));
    }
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
