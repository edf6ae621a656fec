import { type Amount, add, getDepositFee } from '@/core/amounts';
import { layersOf } from '../../dashboard/networks';
import { getCoinMinDepositFromLayer } from './getCoinMinDepositFromLayer';

/** What somebody sends from outside so that the missing coin is there: less than the least deposit would be lost. */
export const amountToSend = (missing: Amount, coin: string, network?: string) =>
  add(Math.max(Number(missing), getCoinMinDepositFromLayer(coin, network) || 0), getDepositFee(coin, network));

/** The same before its network is chosen: enough for each of them. */
export const amountToDeposit = (missing: Amount, coin: string) =>
  Math.max(amountToSend(missing, coin), ...layersOf(coin).map(network => amountToSend(missing, coin, network)));
