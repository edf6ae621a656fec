import { E18, mulDivRoundingUp } from '../fixedPoint';
import type { PoolNumbers } from './livePools';
import { getAmount0Delta, getAmount1Delta, sqrt } from './sqrtPrice';

/** A pool as one looks at it from the coin that is paid. */
export interface PoolSide {
  id: string | number;
  zeroForOne: boolean;
  numbers: PoolNumbers;
}

/** What the pool gives for one, after its fee, as long as nobody moved its price. */
export const calculatePoolIdealPriceAfterFee = ({ numbers: { sqrtPrice, fee }, zeroForOne }: PoolSide) =>
  zeroForOne ? (sqrtPrice * sqrtPrice * (E18 - fee)) >> 192n : ((E18 - fee) << 192n) / (sqrtPrice * sqrtPrice);

/** The root price at which the pool gives this much for one, after its fee. */
const rootPriceAt = (price: bigint, { numbers: { fee }, zeroForOne }: PoolSide) =>
  zeroForOne ? sqrt((price << 192n) / (E18 - fee)) + 1n : sqrt(((E18 - fee) << 192n) / price);

/** How much the pool can take, and give for it, before its price after fee falls below another one. */
export function calculateMaxSwappableAmountInPool(pool: PoolSide, minPrice: bigint) {
  const { zeroForOne, numbers } = pool;
  const { sqrtPrice, liquidity, fee } = numbers;
  if (calculatePoolIdealPriceAfterFee(pool) <= minPrice) return { source: 0n, destination: 0n };
  const end = rootPriceAt(minPrice, pool);
  if (zeroForOne ? end >= sqrtPrice : end <= sqrtPrice) return { source: 0n, destination: 0n };
  const amounts = [getAmount0Delta, getAmount1Delta].map(delta => delta(sqrtPrice, end, liquidity, false));
  const [traded = 0n, destination = 0n] = zeroForOne ? amounts : amounts.reverse();
  return { source: traded + mulDivRoundingUp(traded, fee, E18 - fee), destination };
}
