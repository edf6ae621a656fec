import type { FormikErrors } from 'formik';
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { closedForAddress, detectPossibleCoinLayers, isCoinRestricted, layersOf } from '../../../dashboard/networks';
import { isCoinAddress, isTag, takesTag } from '../../address-check';
import type { SavedAddressRequest } from '../records';

/** What is known of an address before the form opens. */
export interface GivenAddress {
  currency?: string;
  coinAddress?: string;
  coinLayer?: string | null;
  destinationTag?: string;
}

/** What the form holds. The coin is absent until somebody has chosen one, and empty for every coin of a network. */
export interface SavedAddressValues extends Omit<SavedAddressRequest, 'coin_currency' | 'coin_layer'> {
  coin_currency?: string;
  coin_layer: string | null;
  destination_tag: string;
}

export const initialValues = (given: GivenAddress): SavedAddressValues => ({
  coin_currency: given.currency,
  coin_layer: given.coinLayer ?? null,
  coin_address: given.coinAddress ?? '',
  destination_tag: given.destinationTag ?? '',
  address_name: '',
  authy_code: '',
});

/** The network that was chosen, or else the only one that the address can be on. */
export function networkOf({ coin_currency, coin_layer, coin_address }: SavedAddressValues) {
  if (coin_currency === undefined) return null;
  const possible = detectPossibleCoinLayers(coin_address, coin_currency);
  // That the others are closed today says nothing about where the address is.
  const only = possible.length === 1 ? possible[0] : undefined;
  const network = coin_layer && possible.includes(coin_layer) ? coin_layer : only;
  return network && !isCoinRestricted(coin_currency, 'withdrawal', network) ? network : null;
}

/** A tag that is there is never hidden: without it the coins would go to somebody else. */
export const hasTag = ({ coin_currency, destination_tag }: SavedAddressValues) =>
  destination_tag !== '' || takesTag(coin_currency);

const CODE_LENGTH = 6;

/** Everything that is needed is there; whether it is right is another question. */
export const isFilledIn = ({ coin_currency, coin_address, address_name, authy_code }: SavedAddressValues) =>
  coin_currency !== undefined && !!coin_address.trim() && !!address_name.trim() && authy_code.length === CODE_LENGTH;

export function faultsOf(values: SavedAddressValues) {
  const { coin_currency: coin, coin_address, address_name, destination_tag } = values;
  const faults: FormikErrors<SavedAddressValues> = {};
  const networks = coin === undefined ? [] : layersOf(coin);
  const address = coin_address.trim();
  const isPossible = (network?: string) => isCoinAddress(address, coin ?? '', network);
  if (!address) faults.coin_address = translate('input_required');
  else if (networks.length > 0 ? !networks.some(isPossible) : !isPossible())
    faults.coin_address = coin
      ? translate('withdrawal_address_wrong', { coin: displayCurrency(coin) })
      : translate('input_invalid_format');
  else if (networks.length > 0 && !networkOf(values)) {
    // Whoever has no network to choose is not asked to.
    const closed = closedForAddress(coin ?? '', address);
    faults.coin_layer = closed
      ? translate('withdrawal_closed', { coin: closed })
      : translate('network_manual_match_required');
  }
  if (destination_tag && !isTag(destination_tag.trim(), coin))
    faults.destination_tag = translate('destination_tag_wrong');
  if (!address_name.trim()) faults.address_name = translate('input_required');
  return faults;
}

export const toNewAddress = (values: SavedAddressValues): SavedAddressRequest => ({
  ...values,
  coin_currency: values.coin_currency ?? '',
  coin_layer: networkOf(values),
  coin_address: values.coin_address.trim(),
  destination_tag: values.destination_tag.trim(),
  address_name: values.address_name.trim(),
});
