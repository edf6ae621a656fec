/*
 * Turns what was entered into a plan: the request for the pool and, when one coin pays for both,
 * the swap that comes before it. planWithOne splits the amount, asks for a quote on the part to be
 * swapped, and lets planWithBoth build the request from the rest and the quoted return.
 */
import { type Amount, divide, withPrecision } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { quoteAtMarket } from '../../quote/at-market';
import {
  calculateDefaultSwapRate,
  maxSourcePrecision,
  type NormalizedSwapRoute,
  type SwapRouteInfo,
} from '../../quote/engines';
import { marketNow } from '../../quote/hooks';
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
    /** A fraction; null when the amount does not move its price. */
    estimated_price_impact: number | null;
    estimated_swap_route?: NormalizedSwapRoute | null;
    swap_route_info?: SwapRouteInfo;
  };
}

/**
 * The coin stands at both ends of the pair, so the answer depends on it alone.
 */
export const digitsOf = (coin: string) => maxSourcePrecision({ sourceCoin: coin, destinationCoin: coin });

interface Wanted {
  pool: ListedPool;
  range: TickRange;
  slippagePercentage: Amount;
}

/**
 * An empty amount, as for a coin the range does not take, is sent as 0. A slippage of 0.5 per cent
 * becomes the fraction 0.005.
 */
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
  const pair = { sourceCoin: pool[paid], destinationCoin: pool[other] };
  // The fee has to be in the rate already, since partToSwap takes it as what really arrives.
  const rate = calculateDefaultSwapRate({ ...pair, ...marketNow(), feeIncluded: true });
  const digits = digitsOf(pool[paid]);
  const source_amount = partToSwap({ paid, amount, range, price: pool.price ?? 0, rate, digits });
  // The rate only served to find the part. What goes into the pool beside the rest is the amount
  // quoted for exactly that part.
  const quote = quoteAtMarket({ ...pair, sourceAmount: source_amount });
  // Subtracting the rounded part, not working out the rest separately, makes both add up to what
  // was typed.
  const kept = exactly(amount)?.minus(exactly(source_amount) ?? 0);
  if (quote?.swapEngine !== 'amm' || !kept?.gt(0)) return;
  const got = quote.destinationAmount;
  return {
    ...planWithBoth(wanted, { [paid]: kept.toFixed(), [other]: got } as Record<Side, Amount>),
    swap: {
      source_coin: pool[paid],
      destination_coin: pool[other],
      source_amount,
      estimated_destination_amount: got,
      estimated_price_impact: quote.priceImpact,
      estimated_swap_route: quote.estimatedSwapRoute,
      swap_route_info: quote.swapRouteInfo,
    },
  };
}
