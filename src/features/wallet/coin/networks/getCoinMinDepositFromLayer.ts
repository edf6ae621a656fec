import { getMinDeposits } from '@/core/amounts';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';

/** The least that counts as a deposit by this network; `NaN` where the exchange names none. */
export function getCoinMinDepositFromLayer(coin: string, layer?: string | null) {
  const hasNetworks = COIN_CURRENCY_CONFIG.coin_to_layers?.[coin] !== undefined;
  return Number(getMinDeposits()[hasNetworks && layer ? `${coin}_${layer}` : coin]);
}
