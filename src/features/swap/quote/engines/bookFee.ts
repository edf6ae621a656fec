import { type Amount, exactly } from '@/core/amounts/decimals';
import { orderBookSlice } from '@/core/market/bookFees';
import { getState } from '@/core/store/current';

/** In per cent, for pairs that the exchange names no fee for. */
const USUAL_FEE = 0.25;

/** What the order book of a pair takes: 0.25 is 0.25 %. */
export const getAmmLimitOrderFeePercentage = (sourceCoin: string, destinationCoin: string): Amount =>
  orderBookSlice.select(getState()).feePercentages[`${destinationCoin}_${sourceCoin}`] ?? USUAL_FEE;

/** The same in millionths, as the engines count it. */
export const feePipsOf = (sourceCoin: string, destinationCoin: string) =>
  BigInt(exactly(getAmmLimitOrderFeePercentage(sourceCoin, destinationCoin))?.times(10_000).toFixed(0) ?? 0);

/** What is left of an amount after that fee: 0.9975. */
export const rateAfterFee = (sourceCoin: string, destinationCoin: string) =>
  exactly(1)
    ?.minus(exactly(getAmmLimitOrderFeePercentage(sourceCoin, destinationCoin))?.div(100) ?? 0)
    .toFixed() ?? 1;

/** What a limit order through the pools pays for its amount. */
export const calculateAmmLimitOrderFee = (sourceAmount: Amount, sourceCoin: string, destinationCoin: string) =>
  exactly(sourceAmount)?.times(getAmmLimitOrderFeePercentage(sourceCoin, destinationCoin)).div(100).toNumber() ?? 0;
