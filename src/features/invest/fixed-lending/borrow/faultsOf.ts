import { type Amount, normalizeAmountString } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { translate } from '@/i18n';
import { inCoin } from '../../coin-input';
import type { FixedLendingReserve } from '../records';
import type { Plan } from './planOf';

interface Limits {
  borrowed: FixedLendingReserve;
  standsOn: FixedLendingReserve;
  /** Of the collateral; nothing while it is not known. */
  balance?: Amount;
}

/** What keeps a loan from being given, by field. Whoever has typed nothing has done nothing wrong. */
export function faultsOf({ amount, needed, collateral }: Plan, { borrowed, standsOn, balance }: Limits) {
  const faults: { borrowAmount?: string; collateralAmount?: string } = {};
  const typed = exactly(amount);
  if (typed?.lt(borrowed.min_amount))
    faults.borrowAmount = translate('amount_greater_equal_minimum_amount', {
      minimum: inCoin(borrowed.min_amount, borrowed.currency),
    });
  if (typed?.gt(borrowed.max_amount))
    faults.borrowAmount = translate('amount_lower_equal_maximum_amount', {
      maximum: inCoin(borrowed.max_amount, borrowed.currency),
    });

  const secured = exactly(normalizeAmountString(collateral));
  if (needed !== undefined && secured?.lt(needed))
    faults.collateralAmount = translate('amount_greater_equal_minimum_amount', {
      minimum: inCoin(needed, standsOn.currency),
    });
  // Nobody is sent to an amount that the next message refuses.
  const raised = needed !== undefined && secured?.lt(needed) ? exactly(needed) : secured;
  if (balance !== undefined && raised?.gt(balance)) faults.collateralAmount = translate('lending_insufficient_balance');
  return faults;
}
