import { type Amount, exactly } from '@/core/amounts/decimals';
import { mulDiv, mulDivRoundingUp } from '../fixedPoint';

/**
 * How a pool's price moves. It holds x of one coin and y of the other; x · y = liquidity² stays true, whatever is paid in
 * or taken out. A price is kept as its square root times 2^96, because amounts change with the root in a straight line.
 */
const Q96 = 1n << 96n;

/** The root, rounded down. The first guess is right in 53 bits, and each round doubles them. */
export function sqrt(value: bigint) {
  if (value < 1n) return 0n;
  let root = BigInt(Math.floor(Math.sqrt(Number(value)))) || 1n;
  for (;;) {
    const next = (root + value / root) >> 1n;
    const step = next - root;
    root = next;
    if (step >= -1n && step <= 1n) break;
  }
  while (root * root > value) root -= 1n;
  while ((root + 1n) * (root + 1n) <= value) root += 1n;
  return root;
}

/** The price says how much of `token1` one `token0` costs. */
export function encodeSqrtRatioX96FromPrice(price: Amount | null | undefined) {
  const [whole = '0', decimals = ''] = (exactly(price)?.toFixed() ?? '0').split('.');
  return sqrt((BigInt(whole + decimals) << 192n) / BigInt(`1${'0'.repeat(decimals.length)}`));
}

/** How much `token0` lies between two prices. */
export function getAmount0Delta(sqrtRatioA: bigint, sqrtRatioB: bigint, liquidity: bigint, roundUp: boolean) {
  const [low, high] = sqrtRatioA < sqrtRatioB ? [sqrtRatioA, sqrtRatioB] : [sqrtRatioB, sqrtRatioA];
  const divide = roundUp ? mulDivRoundingUp : mulDiv;
  return divide(divide(liquidity * Q96, high - low, high), 1n, low);
}

/** How much `token1` lies between two prices. */
export function getAmount1Delta(sqrtRatioA: bigint, sqrtRatioB: bigint, liquidity: bigint, roundUp: boolean) {
  const distance = sqrtRatioA < sqrtRatioB ? sqrtRatioB - sqrtRatioA : sqrtRatioA - sqrtRatioB;
  return (roundUp ? mulDivRoundingUp : mulDiv)(liquidity, distance, Q96);
}

/** The price after an amount was paid in; null for a pool that holds nothing. */
export function getNextSqrtPriceFromInput(price: bigint, liquidity: bigint, amountIn: bigint, zeroForOne: boolean) {
  if (price <= 0n || liquidity <= 0n) return null;
  if (amountIn === 0n) return price;
  const held = liquidity * Q96;
  return zeroForOne ? mulDivRoundingUp(held, price, held + amountIn * price) : price + mulDiv(amountIn, Q96, liquidity);
}

/** The price after an amount was taken out; null when the pool does not hold as much. */
export function getNextSqrtPriceFromOutput(price: bigint, liquidity: bigint, amountOut: bigint, zeroForOne: boolean) {
  if (price <= 0n || liquidity <= 0n) return null;
  if (amountOut === 0n) return price;
  if (zeroForOne) {
    const fall = mulDivRoundingUp(amountOut, Q96, liquidity);
    return price > fall ? price - fall : null;
  }
  const held = liquidity * Q96;
  return held > amountOut * price ? mulDivRoundingUp(held, price, held - amountOut * price) : null;
}
