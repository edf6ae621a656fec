import type Big from 'big.js';
import { type Amount, exactly } from '@/core/amounts/decimals';
import type { LendingPosition, LendingReserve, LendingReserves } from '../records';

export type PriceOf = (coin: string) => Big | undefined;

/** A position in USDT, at the prices of one moment. */
export interface Weight {
  supplied: Big;
  borrowed: Big;
  /** So much may be owed when something is borrowed or withdrawn. */
  borrowLimit: Big;
  /** Owing so much, somebody is warned. */
  marginCall: Big;
  /** Owing so much, their collateral is sold. */
  liquidation: Big;
}

const exact = (value: Amount) => exactly(value) as Big;

/** Nothing while a price or a coin's terms are missing: a part of the collateral is no measure of a loan. */
export function weigh(
  { deposits, borrows }: LendingPosition,
  reserves: LendingReserves,
  priceOf: PriceOf,
): Weight | undefined {
  if (!deposits || !borrows) return undefined;
  const supplied = deposits.map(({ currency, total_liquidity_amount }) => {
    const [price, reserve] = [priceOf(currency), reserves[currency]];
    return price && reserve && { value: exact(total_liquidity_amount).times(price), reserve };
  });
  const owed = borrows.map(({ currency, total_borrowed_amount }) =>
    priceOf(currency)?.times(exact(total_borrowed_amount)),
  );
  if (!supplied.every(one => one !== undefined) || !owed.every(one => one !== undefined)) return undefined;
  const sum = (share: (reserve: LendingReserve) => Amount) =>
    supplied.reduce((total, { value, reserve }) => total.plus(value.times(share(reserve))), exact(0));
  return {
    supplied: sum(() => 1),
    borrowed: owed.reduce((total, value) => total.plus(value), exact(0)),
    borrowLimit: sum(reserve => reserve.loan_to_value_ratio),
    marginCall: sum(reserve => reserve.alert_margin_call_ratio),
    liquidation: sum(reserve => reserve.liquidation_threshold),
  };
}

/** Whether the collateral is sold now. */
export const isLiquidated = ({ borrowed, liquidation }: Weight) => borrowed.gt(0) && borrowed.gte(liquidation);
