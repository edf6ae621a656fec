import { type Amount, exactly } from '@/core/amounts/decimals';
import { selectAccumulatedPriceLaddersFromEventPool } from '@/core/market/EventPool';
import type { PriceLadderStep } from '@/core/market/records';

type Total = 'amount' | 'valuation';

/** Where the running total reaches what is wanted; behind the last level when none does. */
function firstLevelWith(levels: PriceLadderStep[], total: Total, wanted: Amount) {
  let low = 0;
  let high = levels.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (exactly(levels[middle]?.[total])?.lt(wanted)) low = middle + 1;
    else high = middle;
  }
  return low;
}

/** The other total for a wanted one, exactly. Behind its end a ladder goes on at its last price: it never runs dry. */
function walk(levels: PriceLadderStep[] = [], total: Total, wanted: Amount): string | null {
  const at = firstLevelWith(levels, total, wanted);
  const before = levels[at - 1] ?? { amount: 0, valuation: 0 };
  const price = exactly((levels[at] ?? levels.at(-1))?.price);
  const rest = exactly(wanted)?.minus(before[total]);
  if (!rest || !price?.gt(0)) return null;
  return total === 'amount'
    ? rest.times(price).plus(before.valuation).toFixed()
    : rest.div(price).plus(before.amount).toFixed();
}

const ladder = (pair: string) => selectAccumulatedPriceLaddersFromEventPool()[pair];

/** What selling so much of the base coin yields. */
export const calculateBidCounterAmount = (pair: string, baseAmount: Amount) => ({
  baseAmount,
  counterAmount: walk(ladder(pair)?.bids, 'amount', baseAmount),
});
/** What buying so much of the base coin costs. */
export const calculateAskCounterAmount = (pair: string, baseAmount: Amount) => ({
  baseAmount,
  counterAmount: walk(ladder(pair)?.asks, 'amount', baseAmount),
});
/** How much of the base coin has to be sold for so much of the counter coin. */
export const calculateBidBaseAmount = (pair: string, counterAmount: Amount) => ({
  counterAmount,
  baseAmount: walk(ladder(pair)?.bids, 'valuation', counterAmount),
});
/** How much of the base coin so much of the counter coin buys. */
export const calculateAskBaseAmount = (pair: string, counterAmount: Amount) => ({
  counterAmount,
  baseAmount: walk(ladder(pair)?.asks, 'valuation', counterAmount),
});
