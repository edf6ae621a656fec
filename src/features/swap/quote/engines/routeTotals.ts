import { normalizeFeesOfSwapRoute, routeInfoOf } from './fees';
import { mulDivRoundingUp, sum } from './fixedPoint';
import type { SwapRoute } from './records';

/** A route's fills, one hop after the other. */
const fillsOf = ({ DirectSwapStep, BridgeSwapStep1, BridgeSwapStep2 }: SwapRoute) =>
  [DirectSwapStep, BridgeSwapStep1, BridgeSwapStep2].flatMap(step => step?.Fees ?? []);

/** All fees of a route in its source coin: those of the second hop by what the first one brought for it. */
function feeOf(route: SwapRoute) {
  const { SourceAmount, DestinationAmount = 0n } = route.BridgeSwapStep1 ?? {};
  return fillsOf(route).reduce(
    (sum, { feeAmount, sourceCoin }) =>
      sum +
      (sourceCoin === route.SourceCoin
        ? feeAmount
        : mulDivRoundingUp(feeAmount, SourceAmount ?? 0n, DestinationAmount)),
    0n,
  );
}

/** What all routes of a quote take, bring and cost together. */
export const totalsOf = (routes: SwapRoute[]) => ({
  swappableSourceAmount: sum(routes.map(route => route.SourceAmount)),
  swappableDestinationAmount: sum(routes.map(route => route.DestinationAmount)),
  swappableFeeAmount: sum(routes.map(feeOf)),
  swapRoute: normalizeFeesOfSwapRoute(routes.flatMap(fillsOf)),
  swapRouteInfo: routeInfoOf(
    routes.map(route => ({
      sourceAmount: route.SourceAmount,
      destinationAmount: route.DestinationAmount,
      fees: fillsOf(route),
    })),
  ),
});
