import type { Amount } from '@/core/amounts';
import type { LendingType } from '../records';
import type { Limits } from './useLimits';

type LineKey = 'available' | 'lending_borrow_limit' | 'lending_withdraw_available' | 'lending_borrowed';

/** How much of a coin each step can be about. Shortcuts fill in a part of it. */
export const availableLine = (type: LendingType, limits: Limits): { label: LineKey; base: Amount } =>
  ({
    supply: { label: 'available', base: limits.availableBalance },
    borrow: { label: 'lending_borrow_limit', base: limits.borrowAvailableAmount },
    withdraw: { label: 'lending_withdraw_available', base: limits.withdrawAvailableAmount },
    repay: { label: 'lending_borrowed', base: limits.borrowedAmount },
  })[type] as { label: LineKey; base: Amount };
