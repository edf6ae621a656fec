import { useSelector } from 'react-redux';
import { layersOf } from '../../../dashboard/networks';
import { takesCoin } from '../../address-check';
import type { SavedAddress } from '../../saved-addresses/records';
import type { Sending } from '../form/sendingOf';
import type { WithdrawalValues } from '../form/values';
import { withdrawalCreate } from '../slice';

/** The user's own addresses that take this coin. One for every coin of a network is among them where the coin can use it. */
export function useSavedAddresses(coin: string) {
  const layers = layersOf(coin);
  return useSelector(withdrawalCreate.select).savedAddresses.filter(one => takesCoin(one, coin, layers));
}

/** The saved address to which the coins go now; with another tag or network, or before one is chosen, it is none. */
export const findSaved = (
  saved: SavedAddress[],
  { coin_address, destination_tag }: WithdrawalValues,
  { coinCurrency, selectedCoinLayer }: Sending,
) =>
  saved.find(
    one =>
      one.coin_address === coin_address &&
      one.destination_tag === destination_tag &&
      (!one.coin_layer || !layersOf(coinCurrency).length || one.coin_layer === selectedCoinLayer),
  );
