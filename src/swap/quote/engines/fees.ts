import { decodeE18 } from './fixedPoint';
import type { NormalizedSwapRoute, PlannedFill, SwapFeeRecord, SwapRouteInfo } from './records';

/** The fees as the form shows them and an order takes them along. */
export const normalizeFeesOfSwapRoute = (fees: SwapFeeRecord[]): NormalizedSwapRoute =>
  fees.map(({ feeAmount, sourceCoin, destinationCoin, pool_id, zero_for_one }) => ({
    feeAmount: decodeE18(feeAmount),
    sourceCoin,
    destinationCoin,
    pool_id,
    zero_for_one,
  }));

const plannedFill = (fee: SwapFeeRecord): PlannedFill => ({
  source_coin: fee.sourceCoin,
  destination_coin: fee.destinationCoin,
  pool_id: fee.pool_id,
  zero_for_one: fee.zero_for_one,
  source_amount: decodeE18(fee.sourceAmount),
  destination_amount: decodeE18(fee.destinationAmount),
});

/** What the server has to do so that the quote comes true: the fills of each route. */
export const routeInfoOf = (routes: SwapFeeRecord[][]): SwapRouteInfo => ({
  routes: routes.map(fees => fees.map(plannedFill)),
});
