import { type Amount, multiply, withPrecision } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { selectOrderBooksMap } from '@/core/market';
import { calculateDestinationDataAmm, type TestingFeatures } from '@/features/swap/quote/engines';
import type { LendingType } from '../../records';

interface Share {
  baseAmount: Amount;
  /** 1 is all of it. */
  rate: number;
  lendingType: LendingType;
  availableBalance: Amount;
  maxPrecisions?: number;
}

/** What a shortcut fills in: a part of what is possible, and never more of a debt than the wallet can pay. */
export function calculateFormattedAmount({ baseAmount, rate, lendingType, availableBalance, maxPrecisions }: Share) {
  const share = exactly(rate === 1 ? baseAmount : multiply(baseAmount, rate));
  const isTooMuch = lendingType === 'repay' && share?.gt(exactly(availableBalance) ?? 0);
  return withPrecision(isTooMuch ? availableBalance : (share?.toFixed() ?? 0), maxPrecisions || 2);
}

interface Sale {
  sourceCoin: string;
  destinationCoin: string;
  sourceAmount: Amount;
  testingFeatures?: TestingFeatures;
}

/** What a part of the collateral brings of the borrowed coin now, after the fee. */
export const calculateDestinationAmount = (sale: Sale) =>
  calculateDestinationDataAmm({ ...sale, orderBooksMap: selectOrderBooksMap(), feeIncluded: true });
