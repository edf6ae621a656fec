import Big from 'big.js';
import type { Amount } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';

// The exchange's servers count the same way, to the last digit.

const DAYS_A_YEAR = 365;
/** Dividing and multiplying back leaves a trace far behind every currency's last digit. */
const NOISE = 24;

interface Borrowed {
  amount: Amount;
  /** A year's. */
  rate: Amount;
  days: number;
  digits: number;
}

/** The interest of the whole time. A part of the last digit counts as one. */
export const interestOf = ({ amount, rate, days, digits }: Borrowed) =>
  exactly(amount)
    ?.times(exactly(rate) ?? 0)
    .times(days)
    .div(DAYS_A_YEAR)
    .round(NOISE)
    .round(digits, Big.roundUp);

interface Secured {
  debt: Amount;
  collateral: Amount;
  threshold: Amount;
  digits: number;
}

/** The price of one unit of the collateral at which a loan is closed; nothing without collateral or debt. */
export function liquidationPriceOf({ debt, collateral, threshold, digits }: Secured) {
  const owed = exactly(debt);
  const covered = exactly(collateral)?.times(exactly(threshold) ?? 0);
  if (owed?.gt(0) && covered?.gt(0)) return owed.div(covered).round(NOISE).round(digits, Big.roundDown);
}
