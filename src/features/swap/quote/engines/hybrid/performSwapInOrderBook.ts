import { minOf, mulDiv, mulDivRoundingUp, PIPS } from '../fixedPoint';
import type { PlannedSwapStep } from '../records';

/** In millionths of what is paid. */
export const bookFeePips = (feeIncluded?: boolean) => (feeIncluded ? 2500n : 0n);

interface Offer {
  source: bigint;
  destination: bigint;
}

/** The planned levels, the best price first. Those through a bridge coin stand in pairs: into it, and out of it. */
function offersOf(steps: PlannedSwapStep[]): Offer[] {
  const offers = steps.flatMap((step, at): Offer[] => {
    if (!step.bridgeCoin) return [{ source: step.sourceAmount, destination: step.destinationAmount }];
    const next = steps[at + 1];
    const isFirst = step.destinationCoin === step.bridgeCoin && next;
    return isFirst ? [{ source: step.sourceAmount, destination: next.destinationAmount }] : [];
  });
  return offers.sort((one, other) => (one.source * other.destination < other.source * one.destination ? -1 : 1));
}

interface Swap {
  sourceCoin: string;
  plannedSwapSteps: PlannedSwapStep[];
  feeIncluded?: boolean;
}

/** Fills the planned levels for at most so much of the source coin, the fee included. */
export function performSwapInOrderBook({
  sourceCoin,
  plannedSwapSteps,
  feeIncluded,
  swapAmountE18,
}: Swap & { swapAmountE18: bigint }) {
  const feePips = bookFeePips(feeIncluded);
  let left = swapAmountE18 - mulDivRoundingUp(swapAmountE18, feePips, PIPS);
  let paid = 0n;
  let orderBookFilledDestinationAmount = 0n;
  for (const { source, destination } of offersOf(plannedSwapSteps)) {
    const part = minOf(left, source);
    orderBookFilledDestinationAmount += mulDiv(destination, part, source);
    paid += part;
    left -= part;
  }
  const feeAmount = mulDivRoundingUp(paid, feePips, PIPS - feePips);
  return { orderBookFilledDestinationAmount, protocolFees: { sourceCoin, feeAmount } };
}

/** Fills the planned levels until they brought so much of the destination coin. The source amount has the fee in it. */
export function performSwapInOrderBookInversely({
  sourceCoin,
  plannedSwapSteps,
  feeIncluded,
  wantedAmountE18,
}: Swap & { wantedAmountE18: bigint }) {
  const feePips = bookFeePips(feeIncluded);
  let left = wantedAmountE18;
  let paid = 0n;
  for (const { source, destination } of offersOf(plannedSwapSteps)) {
    const part = minOf(left, destination);
    paid += mulDivRoundingUp(source, part, destination);
    left -= part;
  }
  const feeAmount = mulDivRoundingUp(paid, feePips, PIPS - feePips);
  return {
    orderBookFilledSourceAmount: paid + feeAmount,
    orderBookFilledDestinationAmount: wantedAmountE18 - left,
    protocolFees: { sourceCoin, feeAmount },
  };
}
