import { E18, minOf, mulDiv } from '../fixedPoint';
import type { SwapStep } from '../records';

/** The pool and the order book of a step, the better price first; of equal ones the book. */
function sidesOf(step: SwapStep) {
  const pool = {
    source: step.PoolSourceAmount,
    destination: step.PoolDestinationAmount,
    price: step.PoolBestSwapPrice ?? 0n,
  };
  const book = {
    source: step.OrderBookSourceAmount,
    destination: step.OrderBookDestinationAmount,
    price: step.OrderBookBestSwapPrice ?? 0n,
  };
  return pool.price > book.price ? ([pool, book] as const) : ([book, pool] as const);
}

interface Asked {
  swapStep: SwapStep;
}

/** The most that a part of a step can bring: as if each side kept its best price to the end. */
export function calculateEstimatedMaxDestinationAmountOfSwapStep({
  requestedSourceAmount: asked,
  swapStep,
}: Asked & { requestedSourceAmount: bigint }) {
  const [first, other] = sidesOf(swapStep);
  if (first.source + other.source <= asked) return first.destination + other.destination;
  const part = minOf(first.source, asked);
  const rest = minOf(other.source, asked - part);
  return mulDiv(part, first.price, E18) + mulDiv(rest, other.price, E18);
}

/** The least that a part of what a step brings can cost. */
export function calculateEstimatedMinSourceAmountOfSwapStep({
  requestedDestinationAmount: asked,
  swapStep,
}: Asked & { requestedDestinationAmount: bigint }) {
  const [first, other] = sidesOf(swapStep);
  if (first.destination + other.destination <= asked) return first.source + other.source;
  const part = minOf(first.destination, asked);
  const rest = minOf(other.destination, asked - part);
  return mulDiv(part, E18, first.price) + mulDiv(rest, E18, other.price);
}
