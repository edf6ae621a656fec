import type Big from 'big.js';
import { type Amount, toLowerCase, withPrecision } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { serverSeconds } from '@/core/clock';
import { getServerEnvFromStore } from '@/core/env';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import type { LendingBorrow, LendingDeposit, LendingReserve, LendingReserves } from '../records';
import { growth } from './growth';
import { inUsdt, priceInUsdt } from './price';
import { weigh } from './weigh';

/** What all deposits earn in a year, and what was put in, in USDT; 0 while there is no list. */
export const calculateSuppliesTotalAPY = (deposits?: LendingDeposit[] | null) =>
  deposits
    ? deposits.reduce(
        (sum, { currency, original_deposited_amount, supply_apy }) => {
          const value = inUsdt(original_deposited_amount, currency);
          return {
            totalEarnedPerYear: sum.totalEarnedPerYear + value * Number(supply_apy),
            totalDeposited: sum.totalDeposited + value,
          };
        },
        { totalEarnedPerYear: 0, totalDeposited: 0 },
      )
    : 0;

interface Withdrawing {
  reserves?: LendingReserves;
  deposits?: LendingDeposit[] | null;
  borrows?: LendingBorrow[] | null;
  /** USDT for one coin. */
  marketPrice: Amount;
  currency: string;
}

/** How much of a deposit may leave the pool now: what is owed must stay covered, with a little to spare. */
export function calculateWithdrawAvailableAmount({
  reserves,
  deposits,
  borrows,
  marketPrice,
  currency,
}: Withdrawing): Amount {
  const deposit = deposits?.find(one => one.currency === currency);
  if (!reserves || !deposits || !deposit) return 0;
  const all = deposit.total_liquidity_amount_ceil;
  if (!borrows?.length) return all;
  const ratio = exactly(reserves[currency]?.loan_to_value_ratio);
  const price = exactly(marketPrice);
  const weight = weigh({ deposits, borrows }, reserves, priceInUsdt);
  const headroom = weight?.borrowLimit.minus(weight.borrowed);
  if (!ratio?.gt(0) || !price?.gt(0) || !headroom?.gt(0)) return 0;
  const amount = headroom.times(getServerEnvFromStore('lending_withdraw_input_limit', 0.98)).div(ratio).div(price);
  return amount.lt(all) ? amount.toFixed() : all;
}

/** Seconds of interest that are counted in advance: a repayment takes its time, and must suffice then too. */
const AHEAD = 120;

/** What is owed now, in whole digits of the coin. */
export function calculateEstimateBorrowAmount(
  reserve: LendingReserve | undefined,
  borrow: LendingBorrow | undefined,
  currency: string,
) {
  if (!reserve || !borrow) return 0;
  const precision = COIN_CURRENCY_CONFIG.precision_digits?.[toLowerCase(currency)] ?? 2;
  // A device whose clock is behind owes no less.
  const since = Math.max(0, serverSeconds() - reserve.updated_at_timestamp);
  const debt = growth(reserve.borrow_apy, since + AHEAD).times(borrow.total_borrowed_amount);
  return withPrecision(debt.toFixed(), precision, { roundUp: true });
}

const share = (part: Big, whole: Big) => (whole.gt(0) ? part.div(whole).toNumber() : 0);

/** How much is owed for what was supplied, and how much that may be; 0 while it isn't known. */
export function calculateWeightedAverage(
  deposits: LendingDeposit[] | null,
  borrows: LendingBorrow[] | null,
  reserves: LendingReserves,
) {
  const weight = weigh({ deposits, borrows }, reserves, priceInUsdt);
  if (!weight) return { ltv: 0, marginCall: 0, liquidation: 0 };
  const { supplied, borrowed, marginCall, liquidation } = weight;
  return {
    ltv: share(borrowed, supplied),
    marginCall: share(marginCall, supplied),
    liquidation: share(liquidation, supplied),
  };
}

const total = (reserves: LendingReserves, amount: (reserve: LendingReserve) => Amount) =>
  Object.values(reserves).reduce((sum, one) => (one ? sum + inUsdt(amount(one), one.currency) : sum), 0);

/** What lies in the pool, in USDT. */
export const calculateTVL = (reserves: LendingReserves) => total(reserves, one => one.available_liquidity);
/** What it has lent out, in USDT. */
export const calculateTotalBorrow = (reserves: LendingReserves) => total(reserves, one => one.total_borrowed);
