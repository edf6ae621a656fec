import { formatCoinAmount } from '@/core/amounts';
import { getServerEnvFromStore } from '@/core/env';
import type { Amount } from '@/core/market/records';

/** The largest trade of an offer. The exchange's own tokens are written like the money that they stand for. */
export function maximumText(amount: Amount, coin: string) {
  const writtenAs = getServerEnvFromStore('fiat_token_to_country_code')?.[coin] ?? coin;
  return formatCoinAmount(amount, writtenAs, { stripInsignificantZeros: true });
}
