/*
 * Tries ways through the pools with exact arithmetic and picks the best one for an amount paid or
 * wanted. A search first narrows the ways with `promisingRoutes`, walks each one left hop by hop,
 * drops the failed walks and compares the rest by their amounts with fees. Each walk hands the
 * result of one pool to the next and records every hop with its fee. Amounts without fees come
 * from a second walk and serve for display, not for the choice.
 */
import { selectAmmPoolsFromEventPool } from '@/core/market/EventPool';
import type { SwapPoolRoute } from '@/core/market/records';
import type { SwapFeeRecord } from '../records';
import { numbersOf } from './livePools';
import { payIn, takeOut } from './poolStep';
import { promisingRoutes } from './promisingRoutes';

interface Trial {
  /** Multiplied by 10^18, as all amounts here. */
  swapRoute: SwapPoolRoute;
  feeIncluded?: boolean;
}

function poolAt({ pool_id, zero_for_one }: SwapPoolRoute[number], feeIncluded: boolean) {
  const pool = selectAmmPoolsFromEventPool()[pool_id];
  if (!pool) return null;
  const [sourceCoin, destinationCoin] = zero_for_one ? [pool.token0, pool.token1] : [pool.token1, pool.token0];
  const known = numbersOf(pool);
  // The numbers are cached per pool state and shared by all quotes, so the fee is set to zero on a
  // copy. Writing to `known` would remove the fee from later quotes too.
  return { numbers: feeIncluded ? known : { ...known, fee: 0n }, sourceCoin, destinationCoin, pool_id, zero_for_one };
}

/**
 * The empty list is shared by all failed walks, so nobody may add to it.
 */
const failed = { success: false, executedSwapRoute: [] as SwapFeeRecord[] };

/** Walks the pools of a way with an amount that is paid. */
export function calculateAmountOut({ swapRoute, amountIn, feeIncluded = true }: Trial & { amountIn: bigint }) {
  const executedSwapRoute: SwapFeeRecord[] = [];
  let amount = amountIn;
  for (const hop of swapRoute) {
    const pool = poolAt(hop, feeIncluded);
    const found = pool && payIn(pool.numbers, hop.zero_for_one, amount);
    // An amount can be so small that rounding leaves nothing. The way then fails as a whole, and
    // the hops already walked are not handed out.
    if (!found || found.amountOut === 0n) return { ...failed, amountOut: 0n };
    // Takes the pool's numbers out, so that the record holds only the coins, the pool and the
    // direction.
    const { numbers, ...place } = pool;
    executedSwapRoute.push({
      ...place,
      feeAmount: found.feeAmount,
      sourceAmount: amount,
      destinationAmount: found.amountOut,
    });
    amount = found.amountOut;
  }
  // A way without hops would hand back its input unchanged, so it doesn't count as a success.
  return { success: swapRoute.length > 0, amountOut: amount, executedSwapRoute };
}

/** Walks the pools of a way backwards, from an amount that is wanted. */
export function calculateAmountIn({ swapRoute, amountOut, feeIncluded = true }: Trial & { amountOut: bigint }) {
  const executedSwapRoute: SwapFeeRecord[] = [];
  let amount = amountOut;
  // `reverse` works in place, and the route belongs to the market's data, so a copy is turned
  // round.
  for (const hop of [...swapRoute].reverse()) {
    const pool = poolAt(hop, feeIncluded);
    const found = pool && takeOut(pool.numbers, hop.zero_for_one, amount);
    if (!found || found.amountIn === 0n) return { ...failed, amountIn: 0n };
    const { numbers, ...place } = pool;
    // Added at the front, because the walk runs from the last hop to the first and the record has
    // to read in the order of payment.
    executedSwapRoute.unshift({
      ...place,
      feeAmount: found.feeAmount,
      sourceAmount: found.amountIn,
      destinationAmount: amount,
    });
    amount = found.amountIn;
  }
  return { success: swapRoute.length > 0, amountIn: amount, executedSwapRoute };
}

/** The amount without fees is for those who are shown prices before the fee. */
export function trySwapOnRoute({ feeIncluded = true, ...trial }: Trial & { amountIn: bigint }) {
  // `feeIncluded` was taken out of `trial`, so this walk falls back on the default and counts the
  // fees. The record of hops therefore has real fees even when the caller wants the amount without
  // them.
  const { success, amountOut, executedSwapRoute } = calculateAmountOut(trial);
  return {
    success,
    amountOutIncludedFee: amountOut,
    amountOutExcludedFee: feeIncluded ? undefined : calculateAmountOut({ ...trial, feeIncluded }).amountOut,
    executedSwapRoute,
  };
}

export function trySwapInverselyOnRoute({ feeIncluded = true, ...trial }: Trial & { amountOut: bigint }) {
  const { success, amountIn, executedSwapRoute } = calculateAmountIn(trial);
  return {
    success,
    amountInIncludedFee: amountIn,
    amountInExcludedFee: feeIncluded ? undefined : calculateAmountIn({ ...trial, feeIncluded }).amountIn,
    executedSwapRoute,
  };
}

interface Search {
  swapRoutes: SwapPoolRoute[];
  feeIncluded?: boolean;
}

/** The way that brings most after its fees; of equal ones the first. */
export function findBestSwapRoute({ swapRoutes, amountIn, feeIncluded }: Search & { amountIn: bigint }) {
  const best = promisingRoutes(swapRoutes, amountIn, 'source')
    .map(swapRoute => trySwapOnRoute({ swapRoute, amountIn, feeIncluded }))
    .filter(trial => trial.success)
    .reduce<ReturnType<typeof trySwapOnRoute> | undefined>(
      (kept, trial) => (kept && kept.amountOutIncludedFee >= trial.amountOutIncludedFee ? kept : trial),
      undefined,
    );
  // The amount without fees exists only when `feeIncluded` is false, and then it is the one
  // returned, though the way was chosen with fees. Both results are undefined when no way
  // succeeds.
  return {
    maxAmountOut: best?.amountOutExcludedFee ?? best?.amountOutIncludedFee,
    bestSwapRoute: best?.executedSwapRoute,
  };
}

/** The way that costs least with its fees; of equal ones the first. */
export function findBestSwapInverselyRoute({ swapRoutes, amountOut, feeIncluded }: Search & { amountOut: bigint }) {
  // The amount wanted stays fixed here, so the comparison turns round and the smallest payment
  // wins.
  const best = promisingRoutes(swapRoutes, amountOut, 'destination')
    .map(swapRoute => trySwapInverselyOnRoute({ swapRoute, amountOut, feeIncluded }))
    .filter(trial => trial.success)
    .reduce<ReturnType<typeof trySwapInverselyOnRoute> | undefined>(
      (kept, trial) => (kept && kept.amountInIncludedFee <= trial.amountInIncludedFee ? kept : trial),
      undefined,
    );
  return {
    minAmountIn: best?.amountInExcludedFee ?? best?.amountInIncludedFee,
    bestSwapRoute: best?.executedSwapRoute,
  };
}
