/*
 * Turns an income record into four rows in a fixed order: volume of deposits, volume of
 * withdrawals, then the number of each. Volumes are divided by their rate, while numbers are
 * multiplied by theirs. Without a record there are no rows.
 */
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import type { IncomeRecord } from '../records';

/** What an agent did in one way, and the points for it: `rateAmount` of the unit brings `ratePoint` points. */
export interface IncomePointRow {
  label: string;
  rateAmount: number;
  unit: string;
  ratePoint: number;
  amount: number;
  /**
   * Not rounded here; pointsText formats it when it is shown.
   */
  point: number;
}

export function buildIncomePointRows(record?: IncomeRecord | null): IncomePointRow[] {
  if (!record) return [];
  const money = displayCurrency(record.fiat_currency);
  // Money for one point: an amount of 1500 at a rateAmount of 500 gives 1500 / 500 = 3 points.
  const byAmount = (label: string, amount: number, rateAmount: number): IncomePointRow => ({
    ...{ label, rateAmount, unit: money, ratePoint: 1, amount },
    point: amount / rateAmount,
  });
  // Points for one trade: 4 trades at a ratePoint of 0.5 give 4 * 0.5 = 2 points.
  const byNumber = (label: string, amount: number, ratePoint: number): IncomePointRow => ({
    ...{ label, rateAmount: 1, unit: translate('transactions'), ratePoint, amount },
    point: amount * ratePoint,
  });
  return [
    byAmount(
      translate('volume_of_deposits'),
      record.supported_deposit_amount,
      record.p2p_fiat_deposit_amount_per_one_point,
    ),
    byAmount(
      translate('volume_of_withdrawals'),
      record.supported_withdrawal_amount,
      record.p2p_fiat_withdrawal_amount_per_one_point,
    ),
    byNumber(
      translate('number_of_deposits'),
      record.supported_deposit_count,
      record.p2p_fixed_point_for_one_fiat_deposit,
    ),
    byNumber(
      translate('number_of_withdrawals'),
      record.supported_withdrawal_count,
      record.p2p_fixed_point_for_one_fiat_withdrawal,
    ),
  ];
}
