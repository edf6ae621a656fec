/*
 * Shows the coin and the address as fixed text in place of the entry fields, reading both from the
 * form. As the address can't be corrected here, the only error it shows is that it was saved
 * before.
 */
import { useFormikContext } from 'formik';
import { useSelector } from 'react-redux';
import { displayCurrencyName } from '@/core/amounts';
import type { RootState } from '@/core/store';
import { KitField } from '@/ui/kit/KitField';
import { WholeAddress } from '../../../dashboard/networks';
import { selectSavedBefore } from './slice';
import type { SavedAddressValues } from './values';

/** Where the coins went, to be kept as it is. */
export function KnownAddress() {
  const { coin_currency, coin_address } = useFormikContext<SavedAddressValues>().values;
  const savedBefore = useSelector((state: RootState) => selectSavedBefore(state, coin_address));
  return (
    <KitField label={displayCurrencyName(coin_currency)} error={savedBefore}>
      <WholeAddress type="l2" address={coin_address} />
    </KitField>
  );
}
