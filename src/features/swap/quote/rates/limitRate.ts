import { type Amount, divide } from '@/core/amounts';
import { SERVER_ENV } from '@/core/env/globals';
import type { RootState } from '@/core/store';
import { calculateDestinationAmountBasedOnSourceAmount, type SwapPair } from '../engines';
import { rateAfterFee } from '../engines/bookFee';

interface LimitRateParams extends SwapPair {
  /** How much of the destination the pools give for one of the source, before their fee. */
  ammSwapRate?: Amount | null;
  baseCoin: string;
  counterCoin: string;
}

/**
 * The market as a limit price, in counter coin for one base coin: that of the books or of the pools, as is better. The fee
 * is taken from what an order brings at its price, so it is no part of the price.
 */
export function calculateLimitSwapRate({ ammSwapRate, baseCoin, counterCoin, ...pair }: LimitRateParams) {
  const brought = calculateDestinationAmountBasedOnSourceAmount({ ...pair, sourceAmount: 1, isNumber: true });
  const inBooks = divide(brought || 0, rateAfterFee(pair.sourceCoin, pair.destinationCoin));
  const rate = SERVER_ENV.amm_swap_published ? Math.max(Number(ammSwapRate ?? 0), inBooks) : inBooks;
  const isNamedSo = pair.sourceCoin === baseCoin && pair.destinationCoin === counterCoin;
  return isNamedSo ? rate : divide(1, rate);
}

export const selectCalculatedLimitSwapRate = (_: RootState, params: LimitRateParams) => calculateLimitSwapRate(params);

/** A price in counter coin for one base coin, as what is paid for one unit of what is got: higher is worse. */
export const adjustRateByCounterCoin = (price: { sourceCoin: string; counterCoin: string; rate: Amount }) =>
  price.sourceCoin === price.counterCoin ? Number(price.rate) : divide(1, price.rate);
