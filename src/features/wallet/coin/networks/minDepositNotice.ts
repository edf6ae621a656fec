import { formatCoinAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { getCoinMinDepositFromLayer } from './getCoinMinDepositFromLayer';

/** What becomes of deposits that are too small; nothing where each one counts. */
export function minDepositNotice(coin: string, network?: string) {
  const min = getCoinMinDepositFromLayer(coin, network);
  const options = { unitFormat: 'unit', stripInsignificantZeros: true } as const;
  return min > 0 && translate('deposit_min', { min: formatCoinAmount(min, coin, options) });
}
