import { useSelector } from 'react-redux';
import { useRatesMoment } from '@/core/accounts';
import { type Amount, add } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { digitsOf, useBalance } from '../../coin-input';
import { calculateEstimateBorrowAmount, calculateWithdrawAvailableAmount, priceInUsdt, weigh } from '../maths';
import { myAssetList } from '../my-assets/slice';
import type { LendingReserve, LendingReserves } from '../records';
import { lendingAssetList } from '../slice';

/** The smaller one, in whole digits of the coin. */
function atMost(amount: Amount, limit: Amount, digits: number) {
  const [wanted, most] = [exactly(amount), exactly(limit)];
  if (!wanted || !most || wanted.lte(0)) return '0';
  return (wanted.gt(most) ? most : wanted).round(digits, 0).toFixed();
}

/** What the user has of a coin, and how much of it they could borrow, withdraw or repay at this moment. */
export function useLimits(currency: string) {
  useRatesMoment();
  const balance = useBalance(currency);

  const reserves: LendingReserves = useSelector(lendingAssetList.select).lendingAssetListMap;
  const { lendingMyAssets: position } = useSelector(myAssetList.select);
  const reserve = reserves[currency] as LendingReserve;
  const price = priceInUsdt(currency);
  const digits = digitsOf(currency);
  const weight = weigh(position, reserves, priceInUsdt);
  const free = weight?.borrowLimit.minus(weight.borrowed);
  const { available_liquidity: availableLiquidity, total_borrowed } = reserve;
  const withdrawable = calculateWithdrawAvailableAmount({
    ...position,
    reserves,
    currency,
    marketPrice: price?.toFixed() ?? 0,
  });
  return {
    reserve,
    position,
    price: price?.toFixed() ?? 0,
    digits,
    availableLiquidity,
    totalLiquiditySupply: add(availableLiquidity, total_borrowed),
    availableBalance: balance ?? '0',
    /** Until then, what somebody could do reads as nothing. A limit is known with the prices of all their coins. */
    isKnown: {
      supply: balance !== undefined,
      borrow: !!weight && !!price,
      withdraw: !!position.deposits && (!position.borrows?.length || !!weight),
      repay: !!position.borrows,
    },
    borrowAvailableAmount: atMost(price && free ? free.div(price).toFixed() : 0, availableLiquidity, digits),
    withdrawAvailableAmount: atMost(withdrawable, availableLiquidity, digits),
    borrowedAmount: calculateEstimateBorrowAmount(
      reserve,
      position.borrows?.find(one => one.currency === currency),
      currency,
    ),
    totalBorrowLimit: weight?.borrowLimit.toFixed() ?? 0,
    totalBorrowedValue: weight?.borrowed.toFixed() ?? 0,
    /** Known, and nothing in it to borrow against. */
    hasNoCollateral: position.deposits?.length === 0,
  };
}
export type Limits = ReturnType<typeof useLimits>;
