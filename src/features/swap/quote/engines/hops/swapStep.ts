import { mulDivRoundingUp, PIPS, sum } from '../fixedPoint';
import { payIn, takeOut } from '../pools/poolStep';
import type { SwapFeeRecord, SwapStep } from '../records';
import { costOf, yieldOf } from './bookLevels';
import type { Hop } from './hop';
import { shareOut } from './shareOut';

/** What goes through the pool, or through the order book. */
interface Part {
  source: bigint;
  destination: bigint;
  feeAmount: bigint;
}

const feeOf = (
  { sourceCoin, destinationCoin }: Hop,
  { source, destination, feeAmount }: Part,
  pool?: Hop['pool'],
): SwapFeeRecord => ({
  sourceCoin,
  destinationCoin,
  pool_id: pool?.id,
  zero_for_one: pool?.zeroForOne,
  feeAmount,
  sourceAmount: source,
  destinationAmount: destination,
});

function stepOf(hop: Hop, inPool: Part, inBook: Part): SwapStep | null {
  const SourceAmount = inPool.source + inBook.source;
  const DestinationAmount = inPool.destination + inBook.destination;
  if (!SourceAmount || !DestinationAmount) return null;

  const Fees: SwapFeeRecord[] = [];
  if (inPool.source) Fees.push(feeOf(hop, inPool, hop.pool));
  if (inBook.source) Fees.push(feeOf(hop, inBook));
  return {
    SourceAmount,
    DestinationAmount,
    PoolSourceAmount: inPool.source,
    PoolDestinationAmount: inPool.destination,
    OrderBookSourceAmount: inBook.source,
    OrderBookDestinationAmount: inBook.destination,
    PoolBestSwapPrice: hop.PoolBestSwapPrice,
    OrderBookBestSwapPrice: hop.OrderBookBestSwapPrice,
    BestSwapPrice: hop.BestSwapPrice,
    Fees,
  };
}

/** What a hop brings for an amount. It takes less when there is too little on offer; null when it takes nothing. */
export function calculateSwapStep(hop: Hop, requestedSourceAmount: bigint) {
  const { pool, feePips } = hop;
  const shares = shareOut(requestedSourceAmount, 'source', hop);
  const brought = pool && payIn(pool.numbers, pool.zeroForOne, shares.pool);
  const source = sum(shares.book.map(({ part }) => part));
  const destination = sum(shares.book.map(({ level, part }) => yieldOf(level, part, feePips)));
  return stepOf(
    hop,
    { source: shares.pool, destination: brought?.amountOut ?? 0n, feeAmount: brought?.feeAmount ?? 0n },
    { source, destination, feeAmount: mulDivRoundingUp(source, feePips, PIPS) },
  );
}

/** What a hop takes for an amount. It brings less when there is too little on offer; null when it brings nothing. */
export function calculateSwapStepInversely(hop: Hop, requestedDestinationAmount: bigint) {
  const { pool, feePips } = hop;
  const shares = shareOut(requestedDestinationAmount, 'destination', hop);
  const taken = pool && takeOut(pool.numbers, pool.zeroForOne, shares.pool);
  if (shares.pool && !taken) return null; // the pool does not hold as much
  const source = sum(shares.book.map(({ level, part }) => costOf(level, part, feePips)));
  const destination = sum(shares.book.map(({ part }) => part));
  return stepOf(
    hop,
    { source: taken?.amountIn ?? 0n, destination: shares.pool, feeAmount: taken?.feeAmount ?? 0n },
    { source, destination, feeAmount: mulDivRoundingUp(source, feePips, PIPS) },
  );
}
