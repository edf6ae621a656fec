import { divide } from '@/core/amounts/decimals';
import { decodeE18 } from './fixedPoint';

/** How much comes for one unit of what is paid. */
export const rateOf = (destination: bigint, source: bigint) =>
  source ? divide(decodeE18(destination), decodeE18(source)) : 0;

/** Seven digits, counted from the last decimal that amounts have. */
const TELLING = 10n ** 7n;
const STEP = 100n;
const MOST_STEPS = 7;

/**
 * Asks with the smallest amount that there is, which moves no price. A cheap coin brings next to nothing for that, too
 * few digits for a rate: then with more, until the answer tells one.
 */
export function askForLittle<Answer>(
  smallest: bigint,
  ask: (amount: bigint) => Answer,
  sizeOf: (found: Answer) => bigint,
) {
  let amount = smallest;
  let found = ask(amount);
  for (let step = 0; step < MOST_STEPS && sizeOf(found) < TELLING; step += 1) {
    const next = ask(amount * STEP);
    if (sizeOf(next) < sizeOf(found)) break; // there is too little on offer
    amount *= STEP;
    found = next;
  }
  return { amount, found };
}
