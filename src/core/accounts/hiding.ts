import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { type Amount, type AmountOptions, formatUniAmount, HIDE_BALANCE_STRING, hideBalance } from '@/core/amounts';

export const useIsBalanceHidden = () => useSelector(hideBalance) === true;

/** A balance as it is shown, or the mask. Reads the store while a component draws: called like a hook, always. */
export function renderHideBalance(amount: Amount, currency: string, options: AmountOptions = {}) {
  return useIsBalanceHidden() ? HIDE_BALANCE_STRING : formatUniAmount(amount, currency, options);
}

/** Shows what it holds, or the mask. */
export const DisplayBalanceView = ({ children }: { children?: ReactNode }) =>
  useIsBalanceHidden() ? HIDE_BALANCE_STRING : children;
