/*
 * Writes an account's available balance, and its frozen one where there is any, as short text in
 * the format of its kind.
 */
import { type Amount, formatCoinAmount, formatFiatAmount, toUpperCase } from '@/core/amounts';
import type { AnyAccount } from './records';

const amountText = (account: AnyAccount, amount: Amount) =>
  account.type === 'fiat'
    ? formatFiatAmount(amount, toUpperCase(account.currency), { unitFormat: 'unit' })
    : formatCoinAmount(amount, account.coin_currency, { unitFormat: 'unit', maxPrecision: 4 });

/** An account's balances in few letters, for menus and headers. */
export function balancesFor(account?: AnyAccount | null): { available: string; frozen?: string } | null {
  if (!account) return null;
  const available = amountText(account, account.available_balance);
  const frozen = account.frozen_balance;
  // A missing frozen balance becomes NaN, which is not above 0, so `frozen` is left out just as
  // for 0.
  return Number(frozen) > 0 ? { available, frozen: amountText(account, frozen) } : { available };
}
