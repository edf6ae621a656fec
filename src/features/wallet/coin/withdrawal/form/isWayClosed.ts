import { detectPossibleCoinLayers, isCoinRestricted, layersOf } from '../../../dashboard/networks';
import { goesToAddress, type Sending } from './sendingOf';

/** Whether the coins would go over a wrong or a closed network, or to a partner that there is none of. */
export function isWayClosed(sending: Sending, coinAddress: string, derivativePartner: string | null) {
  const { coinCurrency: coin, withdrawalType, selectedCoinLayer } = sending;
  const needsNetwork = goesToAddress(withdrawalType) && layersOf(coin).length > 0;
  return (
    (needsNetwork && !detectPossibleCoinLayers(coinAddress, coin).includes(selectedCoinLayer ?? '')) ||
    (withdrawalType === 'derivative_withdrawal' && !derivativePartner) ||
    isCoinRestricted(coin, 'withdrawal', selectedCoinLayer)
  );
}
