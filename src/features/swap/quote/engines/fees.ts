import { decodeE18 } from './fixedPoint';
import type { NormalizedSwapRoute, PlannedHop, SwapFeeRecord, SwapRouteInfo } from './records';

/** The fees as the form shows them and an order takes them along. */
export const normalizeFeesOfSwapRoute = (fees: SwapFeeRecord[]): NormalizedSwapRoute =>
  fees.map(({ feeAmount, sourceCoin, destinationCoin, pool_id, zero_for_one }) => ({
    feeAmount: decodeE18(feeAmount),
    sourceCoin,
    destinationCoin,
    pool_id,
    zero_for_one,
  }));

type Amounts = Pick<SwapFeeRecord, 'sourceAmount' | 'destinationAmount'>;
const written = ({ sourceAmount, destinationAmount }: Amounts) => ({
  source_amount: decodeE18(sourceAmount),
  destination_amount: decodeE18(destinationAmount),
});

/** The parts of each hop stand one after the other. */
function hopsOf(fees: SwapFeeRecord[]) {
  const hops: PlannedHop[] = [];
  for (const { sourceCoin, destinationCoin, pool_id, zero_for_one = false, ...amounts } of fees) {
    const last = hops.at(-1);
    const isNew = last?.source_coin !== sourceCoin;
    const hop = isNew ? { source_coin: sourceCoin, destination_coin: destinationCoin } : last;
    if (isNew) hops.push(hop);
    if (pool_id === undefined) hop.order_book = written(amounts);
    else hop.pool = { pool_id, zero_for_one, ...written(amounts) };
  }
  return hops;
}

/** What the server has to do so that the quote comes true. */
export const routeInfoOf = (routes: (Amounts & { fees: SwapFeeRecord[] })[]): SwapRouteInfo => ({
  routes: routes.map(({ fees, ...amounts }) => ({ ...written(amounts), hops: hopsOf(fees) })),
});
