/*
 * Works out a position from the present one and a request, as new lists, leaving those passed in
 * untouched. Supplying and withdrawing change the deposits, borrowing the debts; any other type is
 * handled as a repayment, which may also take collateral out of the deposits. The result has the
 * shape that weigh takes.
 */
import type Big from 'big.js';
import { type Amount, exactly } from '@/core/amounts/decimals';
import type { LendingPosition, LendingRequest } from '../records';

/**
 * Stops at '0': repaying 5000 of 2000 leaves no negative debt.
 */
const changed = (before: Amount | undefined, by: Big) => {
  const after = (exactly(before ?? 0) as Big).plus(by);
  return after.gt(0) ? after.toFixed() : '0';
};

/** What somebody's position would be once a request is carried out: its risk is shown before they send it. */
export function positionAfter(position: LendingPosition, request: LendingRequest): LendingPosition {
  const { lending_type: type, currency, collateral_currency: collateral, collateral_amount: sold } = request;
  const amount = exactly(request.amount || 0) as Big;
  const deposits = position.deposits ?? [];
  const borrows = position.borrows ?? [];
  const withDeposit = (coin: string, by: Big) => {
    const known = deposits.find(one => one.currency === coin);
    const total_liquidity_amount = changed(known?.total_liquidity_amount, by);
    const others = deposits.filter(one => one !== known);
    // For a coin not yet held. Otherwise the known deposit is copied and only
    // total_liquidity_amount, the field that weigh reads, moves.
    const fresh = { currency: coin, original_deposited_amount: 0, supply_apy: 0, total_liquidity_amount_ceil: 0 };
    return [...others, { ...(known ?? fresh), total_liquidity_amount }];
  };
  const withBorrow = (by: Big) => {
    const known = borrows.find(one => one.currency === currency);
    const total_borrowed_amount = changed(known?.total_borrowed_amount, by);
    return [...borrows.filter(one => one !== known), { currency, total_borrowed_amount }];
  };
  if (type === 'supply') return { deposits: withDeposit(currency, amount), borrows };
  if (type === 'withdraw') return { deposits: withDeposit(currency, amount.neg()), borrows };
  if (type === 'borrow') return { deposits, borrows: withBorrow(amount) };
  const rest = collateral ? withDeposit(collateral, (exactly(sold || 0) as Big).neg()) : deposits;
  return { deposits: rest, borrows: withBorrow(amount.neg()) };
}
