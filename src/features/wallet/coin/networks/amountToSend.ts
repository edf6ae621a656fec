import { type Amount, add, getDepositFee } from '@/core/amounts';
import { getCoinMinDepositFromLayer } from './getCoinMinDepositFromLayer';

/** What somebody sends from outside so that the missing coin is there: less than the least deposit would be lost. */
export const amountToSend = (missing: Amount, coin: string, network?: string) =>
  add(Math.max(Number(missing), getCoinMinDepositFromLayer(coin, network) || 0), getDepositFee(coin, network));
