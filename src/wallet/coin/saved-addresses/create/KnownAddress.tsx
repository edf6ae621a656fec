/*
 * Shows the coin and address already in the form as fixed text, without an input, and beneath them
 * the error that the slice may hold.
 */
import { useFormikContext } from 'formik';
import { useSelector } from 'react-redux';
import { displayCurrencyName } from '@/core/amounts';
import { KitField } from '@/ui/kit/KitField';
import { WholeAddress } from '../../../dashboard/networks';
import { savedAddress } from './slice';
import type { SavedAddressValues } from './values';

/** Where the coins went, to be kept as it is. */
export function KnownAddress() {
  const { coin_currency, coin_address } = useFormikContext<SavedAddressValues>().values;
  // The address cannot be edited here, so the error is shown without comparing addresses first.
  const { address_was_saved } = useSelector(savedAddress.select);
  return (
    <KitField label={displayCurrencyName(coin_currency)} error={address_was_saved?.error}>
      <WholeAddress type="l2" address={coin_address} />
    </KitField>
  );
}
