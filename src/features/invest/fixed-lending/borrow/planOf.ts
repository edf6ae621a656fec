import { normalizeAmountString } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { digitsOf } from '../../coin-input';
import type { FixedLendingReserve, Term } from '../records';
import { interestOf, liquidationPriceOf } from '../terms';
import { calculateCollateralAmount } from './calculateCollateralAmount';

export interface LoanValues {
  borrowAmount: string;
  /** Nothing as long as it follows from the amount. */
  collateralAmount?: string;
  /** The amount was changed after it: where it no longer suffices, it rises to what does. */
  mayRise?: boolean;
}

interface Wanted extends LoanValues {
  term: Term;
  borrowed: FixedLendingReserve;
  standsOn: FixedLendingReserve;
  borrowCurrencyPrice: number;
  collateralCurrencyPrice: number;
}

/** What a loan costs, what it needs, and when its collateral is sold. Unknown parts are missing. */
export function planOf({ term, borrowed, standsOn, ...wanted }: Wanted) {
  const amount = exactly(normalizeAmountString(wanted.borrowAmount));
  if (!amount?.gt(0)) return { collateral: wanted.collateralAmount ?? '' };
  const digits = digitsOf(borrowed.currency);
  const rate = borrowed.interest_rates[term];
  const interest = interestOf({ amount: amount.toFixed(), rate, days: term, digits });
  const needed = exactly(
    calculateCollateralAmount({
      ...wanted,
      borrowAmount: amount.toFixed(),
      totalInterestAmount: interest?.toFixed() ?? 0,
      ltv: standsOn.ltv,
      precision: digitsOf(standsOn.currency),
    }),
  );
  const isKnown = needed?.gt(0);
  const isTooLittle = isKnown && !exactly(normalizeAmountString(wanted.collateralAmount))?.gte(needed ?? 0);
  const typed = wanted.mayRise && isTooLittle ? undefined : wanted.collateralAmount;
  const collateral = typed ?? (isKnown ? needed?.toFixed() : undefined) ?? '';
  const debt = interest?.plus(amount).toFixed() ?? '';
  return {
    amount: amount.toFixed(),
    interest: interest?.toFixed(),
    debt,
    needed: isKnown ? needed?.toFixed() : undefined,
    collateral,
    liquidationPrice: liquidationPriceOf({
      debt,
      collateral: normalizeAmountString(collateral),
      threshold: standsOn.liquidation_threshold,
      digits,
    })?.toFixed(),
  };
}
export type Plan = ReturnType<typeof planOf>;
