import { E18, mulDiv, mulDivRoundingUp } from '../fixedPoint';
import { sqrt } from '../pools/sqrtPrice';
import type { SwapRoute, SwapStep } from '../records';
import { type Hop, type HopParams, hopBetween } from './hop';
import { calculateSwapStep, calculateSwapStepInversely } from './swapStep';

/** From coin to coin: one hop, or two with a bridge coin between them. */
export type Way = [Hop] | [into: Hop, outOf: Hop];

export function directWay(params: HopParams): Way | null {
  const hop = hopBetween(params);
  return hop && [hop];
}

export function bridgedWay({ requiredMinPrice = 0n, ...params }: HopParams, bridgeCoin: string): Way | null {
  const into = hopBetween({ ...params, destinationCoin: bridgeCoin });
  const outOf = into && hopBetween({ ...params, sourceCoin: bridgeCoin });
  if (!outOf) return null;
  const prices = calculateBridgeSwapRequiredMinPrices([into, outOf], requiredMinPrice);
  if (!prices) return null;
  return [
    { ...into, requiredMinPrice: prices.requiredMinPrice1 },
    { ...outOf, requiredMinPrice: prices.requiredMinPrice2 },
  ];
}

/**
 * How far the price of each hop may fall, so that both together still bring what is required: by the same part. Nothing
 * when they do not bring it even at first.
 */
function calculateBridgeSwapRequiredMinPrices(way: [Hop, Hop], requiredMinPrice: bigint) {
  const bestSwapPrice = bestPriceOf(way);
  if (!bestSwapPrice || bestSwapPrice < requiredMinPrice) return null;
  const left = sqrt((requiredMinPrice * E18 * E18) / bestSwapPrice);
  const [requiredMinPrice1, requiredMinPrice2] = way.map(hop => mulDivRoundingUp(hop.BestSwapPrice, left, E18)) as [
    bigint,
    bigint,
  ];
  return { requiredMinPrice1, requiredMinPrice2 };
}

/** What one brings on a way at first, after all fees. */
export const bestPriceOf = ([first, second]: Way) =>
  second ? mulDiv(first.BestSwapPrice, second.BestSwapPrice, E18) : first.BestSwapPrice;

function routeOf(way: Way, first: SwapStep, second: SwapStep | null): SwapRoute {
  const { SourceAmount } = first;
  const { DestinationAmount } = second ?? first;
  return {
    SourceCoin: way[0].sourceCoin,
    DestinationCoin: (way[1] ?? way[0]).destinationCoin,
    SourceAmount,
    DestinationAmount,
    AverageSwapPrice: mulDiv(DestinationAmount, E18, SourceAmount),
    BestSwapPrice: bestPriceOf(way),
    BridgeCoin: second ? way[0].destinationCoin : '',
    IsDirect: !second,
    DirectSwapStep: second ? null : first,
    BridgeSwapStep1: second && first,
    BridgeSwapStep2: second,
  };
}

/** What a way brings for an amount. It takes less when there is too little on offer; null when it takes nothing. */
export function calculateSwapRoute(way: Way, sourceAmount: bigint) {
  const [into, outOf] = way;
  let first = calculateSwapStep(into, sourceAmount);
  if (!first || !outOf) return first && routeOf(way, first, null);
  const second = calculateSwapStep(outOf, first.DestinationAmount);
  // Nothing may be left in the bridge coin.
  if (second && second.SourceAmount < first.DestinationAmount)
    first = calculateSwapStepInversely(into, second.SourceAmount);
  return first && second && routeOf(way, first, second);
}

/** What a way takes for an amount. It brings less when there is too little on offer; null when it brings nothing. */
export function calculateSwapRouteInversely(way: Way, destinationAmount: bigint) {
  const [into, outOf = into] = way;
  let last = calculateSwapStepInversely(outOf, destinationAmount);
  if (!last || outOf === into) return last && routeOf(way, last, null);
  const first = calculateSwapStepInversely(into, last.SourceAmount);
  // The second hop has no more than the first one brings.
  if (first && first.DestinationAmount < last.SourceAmount) last = calculateSwapStep(outOf, first.DestinationAmount);
  return first && last && routeOf(way, first, last);
}
