import { type Amount, add, divide, multiply, subtract } from '@/core/amounts';
import type { LendingType } from '../../records';

interface Change {
  lendingType: LendingType;
  /** What was entered, in US dollars as all the others. */
  assetInputValue?: Amount;
  totalBorrowedValue: Amount;
  totalBorrowLimit: Amount;
  /** By how much the amount moves the limit. */
  newLTV: Amount;
}

/** In percent; 0 without a limit. */
const percent = (owed: Amount, limit: Amount) => multiply(divide(owed, limit), 100) || 0;

/** How much of somebody's limit is in use, in percent: now and, once there is an amount, after it. */
export function calculateUtilizationChange({
  lendingType,
  assetInputValue,
  totalBorrowedValue: owed,
  totalBorrowLimit: limit,
  newLTV,
}: Change): { min: number; max?: number } {
  const min = percent(owed, limit);
  if (!Number(assetInputValue)) return { min };
  const value = assetInputValue as Amount;
  const hasLimit = Number(limit) > 0;
  const after: Record<LendingType, () => number> = {
    supply: () => percent(owed, add(limit, newLTV)),
    borrow: () => (hasLimit ? percent(add(value, owed), limit) : 0),
    withdraw: () => percent(owed, subtract(limit, newLTV)),
    repay: () => (hasLimit ? percent(subtract(owed, value), limit) : 0),
  };
  return { min, max: Math.min(100, Math.max(0, after[lendingType]())) };
}
