import { type Amount, exactly } from '@/core/amounts/decimals';
import { getCoinAmmExchangeRates } from '@/core/market/keptRates';
import { feeText } from '../feeText';
import type { NormalizedSwapRoute } from '../records';

/** A fee is taken in the coin that a hop is paid in; here it is counted in the coin that the whole swap is paid in. */
function inCoin(coin: string, { feeAmount, sourceCoin }: NormalizedSwapRoute[number]) {
  if (sourceCoin === coin) return exactly(feeAmount);
  const [from, to] = [sourceCoin, coin].map(code => exactly(getCoinAmmExchangeRates(code)));
  return from && to?.gt(0) ? exactly(feeAmount)?.times(from).div(to) : undefined;
}

interface FeeParams {
  sourceCoin: string;
  swapRoute?: NormalizedSwapRoute | null;
  unitFormat?: 'number' | 'unit';
}

/** All that a way costs, as one amount of the coin that is paid. It comes as the first of a list. */
export function formatAmmSwapFee({ sourceCoin, swapRoute, unitFormat = 'unit' }: FeeParams): [Amount] {
  const fees = (swapRoute ?? []).map(fee => inCoin(sourceCoin, fee));
  const sum = fees.reduce((total, fee) => (fee ? total?.plus(fee) : total), exactly(0));
  return [unitFormat === 'number' ? (sum?.toNumber() ?? 0) : feeText(sum?.toFixed(), sourceCoin)];
}
