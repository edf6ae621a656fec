import { type Amount, formatCurrency, multiply, subtract } from '@/core/amounts';
import type { LendingType } from '../../records';

interface Change {
  lendingType: LendingType;
  /** What was entered, in USDT as all the others. */
  assetInputValue?: Amount;
  ltvRatio: Amount;
  totalBorrowedValue: Amount;
  userBorrowLimit: Amount;
  /** The most that the pool takes of the coin, and what it has. */
  depositLimit: Amount;
  totalLiquiditySupply: Amount;
}

const known = (amount: number) => amount || 0;

/** What is left of somebody's limit, or of the pool's room for a coin: now and, once there is an amount, after it. */
export function calculateBorrowLimitChange({
  lendingType,
  assetInputValue,
  ltvRatio,
  totalBorrowedValue: owed,
  userBorrowLimit: limit,
  depositLimit,
  totalLiquiditySupply,
}: Change): number | string {
  const base = known(lendingType === 'supply' ? subtract(depositLimit, totalLiquiditySupply) : subtract(limit, owed));
  if (base <= 0) return 0;
  if (!Number(assetInputValue)) return base;
  const value = assetInputValue as Amount;
  const after: Record<LendingType, () => number> = {
    supply: () => subtract(base, value),
    borrow: () => subtract(base, value),
    withdraw: () => subtract(subtract(limit, multiply(value, ltvRatio)), owed),
    repay: () => subtract(limit, subtract(owed, value)),
  };
  return `${formatCurrency(base, 2)} → ${formatCurrency(Math.max(0, after[lendingType]()), 2) || '0'}`;
}
