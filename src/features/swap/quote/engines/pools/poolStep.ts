/*
 * Works out one hop through one pool in bigints multiplied by 10^18, with the fee taken from what
 * is paid in. One direction starts from the payment and the other from the wanted amount; both
 * find the next root price first and then measure the coins between the old price and the new one.
 * The decimal versions convert around them and pass null on.
 */
import type { Amount } from '@/core/amounts';
import type { PoolState } from '@/core/market/records';
import { decodeE18, E18, encodeE18, mulDivRoundingUp } from '../fixedPoint';
import { numbersOf, type PoolNumbers } from './livePools';
import { getAmount0Delta, getAmount1Delta, getNextSqrtPriceFromInput, getNextSqrtPriceFromOutput } from './sqrtPrice';

/** What a pool gives for an amount, after its fee. */
export function payIn({ sqrtPrice, liquidity, fee }: PoolNumbers, zeroForOne: boolean, amountIn: bigint) {
  // Only what the fee leaves moves the price.
  const feeAmount = mulDivRoundingUp(amountIn, fee, E18);
  const next = getNextSqrtPriceFromInput(sqrtPrice, liquidity, amountIn - feeAmount, zeroForOne);
  if (next === null) return null;
  const amountOut = (zeroForOne ? getAmount1Delta : getAmount0Delta)(sqrtPrice, next, liquidity, false);
  return { amountOut, feeAmount };
}

/** What a pool takes for an amount, with its fee; null when it does not hold as much. */
export function takeOut({ sqrtPrice, liquidity, fee }: PoolNumbers, zeroForOne: boolean, amountOut: bigint) {
  const next = getNextSqrtPriceFromOutput(sqrtPrice, liquidity, amountOut, zeroForOne);
  if (next === null || fee >= E18) return null;
  const traded = (zeroForOne ? getAmount0Delta : getAmount1Delta)(sqrtPrice, next, liquidity, true); // pools round up
  // The fee is a part of the whole payment, not of the traded part: at 0.25%, 0.9975 traded makes
  // a fee of 0.0025 and a payment of 1. A fee of E18 or more would leave no positive divisor,
  // hence the check above.
  const feeAmount = mulDivRoundingUp(traded, fee, E18 - fee);
  return { amountIn: traded + feeAmount, feeAmount };
}

interface PoolStepParams {
  poolState: PoolState;
  zeroForOne: boolean;
}

/** `payIn` in decimals. */
export function calculateSwapAmountOut({ poolState, zeroForOne, amountIn }: PoolStepParams & { amountIn: Amount }) {
  const found = payIn(numbersOf(poolState), zeroForOne, encodeE18(amountIn));
  return found && { amountOut: decodeE18(found.amountOut), feeAmount: decodeE18(found.feeAmount) };
}

/** `takeOut` in decimals. */
export function calculateSwapAmountIn({ poolState, zeroForOne, amountOut }: PoolStepParams & { amountOut: Amount }) {
  const found = takeOut(numbersOf(poolState), zeroForOne, encodeE18(amountOut));
  return found && { amountIn: decodeE18(found.amountIn), feeAmount: decodeE18(found.feeAmount) };
}
