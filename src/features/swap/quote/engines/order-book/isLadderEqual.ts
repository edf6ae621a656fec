/*
 * Compares two accumulated ladders by the value of their numbers: the two padded amounts first,
 * then asks and bids level by level, ending at the first difference.
 */
import { type Amount, exactly } from '@/core/amounts/decimals';
import type { AccumulatedPriceLadder, PriceLadderStep } from '@/core/market/records';

const isSameAmount = (a: Amount | undefined, b: Amount | undefined) => {
  const [one, other] = [exactly(a), exactly(b)];
  // The raw values decide when either side has no exact number, so two missing amounts match.
  return one && other ? one.eq(other) : a === b;
};

/**
 * A side left out counts as an empty one.
 */
const areSameLevels = (a: PriceLadderStep[] = [], b: PriceLadderStep[] = []) =>
  a.length === b.length &&
  a.every((level, at) =>
    (['amount', 'price', 'valuation'] as const).every(field => isSameAmount(level[field], b[at]?.[field])),
  );

type Ladder = AccumulatedPriceLadder | null | undefined;

/** Whether two ladders give the same quotes. "1.0" and 1 are the same amount. */
export function isLadderEqual(a: Ladder, b: Ladder) {
  if (!a || !b) return !a && !b;
  return (
    isSameAmount(a.source_coin_padded_amount, b.source_coin_padded_amount) &&
    isSameAmount(a.destination_coin_padded_amount, b.destination_coin_padded_amount) &&
    areSameLevels(a.asks, b.asks) &&
    areSameLevels(a.bids, b.bids)
  );
}
