import { type Amount, divide, multiply, subtract } from '@/core/amounts';
import { exactly, withPrecision } from '@/core/amounts/decimals';
import { calculateDefaultSwapRate, type OrderBooks, type SwapPair, type TestingFeatures } from '../engines';
import { adjustRateByCounterCoin } from './limitRate';

/** Rates are divided, and what a division loses moves no price. */
const DIGITS = 10;

/** How far a rate is from another one, as a fraction; null when it isn't, or when one is unknown. */
export const distance = (rate: Amount, from: Amount) =>
  Math.abs(withPrecision(subtract(divide(rate, from), 1), DIGITS)) || null;

interface Market extends SwapPair {
  /** Only tells callers when to ask again: the pools are read from the live market. */
  poolStates?: unknown;
  orderBooksMap?: OrderBooks;
  testingFeatures?: TestingFeatures;
  showPriceBeforeFeeEnabled?: boolean;
  /** That of the quote; worked out from the amounts when absent. */
  newSwapRate?: Amount;
}

/** How much worse than for a very small one the price of an amount is: 0.05 is 5 %. */
export function recalculatePriceImpact(
  sourceAmount: Amount | null | undefined,
  destinationAmount: Amount | null | undefined,
  { showPriceBeforeFeeEnabled, newSwapRate, poolStates: _, ...market }: Market,
) {
  if (!exactly(sourceAmount)?.gt(0) || !exactly(destinationAmount)?.gt(0)) return null;
  const reference = calculateDefaultSwapRate({ ...market, feeIncluded: !showPriceBeforeFeeEnabled });
  return distance(newSwapRate ?? divide(destinationAmount as Amount, sourceAmount as Amount), reference);
}

interface LimitPrice {
  sourceCoin: string;
  counterCoin: string;
  limitPrice?: Amount | null;
  /** The market as a limit price: in counter coin for one base coin. */
  marketSwapRate: Amount;
}

/** In per cent: what is shown as 0.00 % is as good as the market, and no reason to warn anybody. */
export const WORTH_TELLING = 0.005;

/** By how many per cent a limit price is above the market, or below it with a minus. */
export const distanceFromMarket = (limitPrice: Amount, marketSwapRate: Amount) =>
  multiply(subtract(divide(limitPrice, marketSwapRate), 1), 100);

/** By how many per cent a limit price is worse than the market; null when it is as good, or better. */
export function calculateBadLimitPricePercentage(
  amount: Amount | null | undefined,
  { limitPrice, marketSwapRate, ...pair }: LimitPrice,
) {
  if (!amount || !limitPrice || !exactly(limitPrice)?.gt(0)) return null;
  const market = adjustRateByCounterCoin({ ...pair, rate: marketSwapRate });
  const limit = adjustRateByCounterCoin({ ...pair, rate: limitPrice });
  if (market >= limit) return null;
  return multiply(distance(market, limit) ?? 0, 100) || null;
}
