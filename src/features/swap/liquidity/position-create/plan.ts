import { type Amount, divide, withPrecision } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import {
  calculateDefaultSwapRate,
  calculateDestinationDataAmm,
  maxSourcePrecision,
  type NormalizedSwapRoute,
} from '../../quote/engines';
import type { AmmPositionRequest, ListedPool } from '../records';
import { PRICE_SCALE } from './constants';
import { partToSwap, type Side, type TickRange } from './rangeAmounts';

/** What somebody confirms, as it stood when they were asked. */
export interface Plan {
  request: AmmPositionRequest;
  /** A part of the single coin becomes the other one first. */
  swap?: {
    source_coin: string;
    destination_coin: string;
    source_amount: Amount;
    estimated_destination_amount: Amount;
    estimated_swap_route?: NormalizedSwapRoute | null;
  };
}

export const digitsOf = (coin: string) => maxSourcePrecision({ sourceCoin: coin, destinationCoin: coin });

interface Wanted {
  pool: ListedPool;
  range: TickRange;
  slippagePercentage: Amount;
}

export const planWithBoth = (
  { pool: { token0, token1 }, range, slippagePercentage }: Wanted,
  amounts: Record<Side, Amount>,
): Plan => ({
  request: {
    token0,
    token1,
    amount0Desired: amounts.token0 || '0',
    amount1Desired: amounts.token1 || '0',
    priceScale: PRICE_SCALE,
    slippageTolerance: withPrecision(divide(slippagePercentage, 100), 10),
    tick_lower: range.lower,
    tick_upper: range.upper,
  },
});

/** Nothing when nobody swaps the coin now. */
export function planWithOne(wanted: Wanted, paid: Side, amount: Amount): Plan | undefined {
  const { pool, range } = wanted;
  const other = paid === 'token0' ? 'token1' : 'token0';
  const pair = { sourceCoin: pool[paid], destinationCoin: pool[other], feeIncluded: true };
  const rate = calculateDefaultSwapRate(pair);
  const digits = digitsOf(pool[paid]);
  const source_amount = partToSwap({ paid, amount, range, price: pool.price ?? 0, rate, digits });
  const { destinationAmountAmm: got, swapRoute } = calculateDestinationDataAmm({
    ...pair,
    sourceAmount: source_amount,
  });
  const kept = exactly(amount)?.minus(exactly(source_amount) ?? 0);
  if (!exactly(got)?.gt(0) || !kept?.gt(0)) return;
  return {
    ...planWithBoth(wanted, { [paid]: kept.toFixed(), [other]: got } as Record<Side, Amount>),
    swap: {
      source_coin: pool[paid],
      destination_coin: pool[other],
      source_amount,
      estimated_destination_amount: got as Amount,
      estimated_swap_route: swapRoute,
    },
  };
}
