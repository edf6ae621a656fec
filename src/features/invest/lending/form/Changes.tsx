/*
 * Turns the entered amount into the facts shown above the submit button: the yearly rate, the
 * limit or pool room left, and the share of the limit in use. Coin amounts become USDT through the
 * price first, since debts and limits are compared in USDT. The two calculations then give a
 * figure for now and, where there is one, a figure for afterwards.
 */
import { type Amount, formatCurrency, multiply } from '@/core/amounts';
import { inPercent, translate } from '@/i18n';
import { Fact, Facts } from '@/ui/shared/Facts';
import { percentText } from '../health';
import type { LendingType } from '../records';
import { calculateBorrowLimitChange, calculateUtilizationChange } from './calculations';
import type { Limits } from './useLimits';

interface Props {
  lendingType: LendingType;
  amount: string;
  limits: Limits;
}

const inUsdt = (amount: Amount, price: Amount) => multiply(amount || 0, price);

/** The rate, and what the amount would change: everything that counts before somebody presses. */
export function Changes({ lendingType, amount, limits }: Props) {
  const { reserve, price, totalBorrowedValue, totalBorrowLimit } = limits;
  const isOwnMoney = lendingType === 'supply' || lendingType === 'withdraw';
  const assetInputValue = inUsdt(amount, price);
  // A string with an arrow once an amount counts, otherwise a plain number that is formatted
  // below. Withdrawing 200 USDT at a ratio of 0.5, with 400 owed of a 1000 limit, gives 600.00 →
  // 500.00.
  const left = calculateBorrowLimitChange({
    ...{ lendingType, assetInputValue, totalBorrowedValue, userBorrowLimit: totalBorrowLimit },
    ltvRatio: reserve.loan_to_value_ratio,
    depositLimit: inUsdt(reserve.supply_limit, price),
    totalLiquiditySupply: inUsdt(limits.totalLiquiditySupply, price),
  });
  const { min, max } = calculateUtilizationChange({
    ...{ lendingType, assetInputValue, totalBorrowedValue, totalBorrowLimit },
    newLTV: multiply(assetInputValue, reserve.loan_to_value_ratio),
  });
  // Without a price the USDT products would be 0 and read as a real limit. Pool room needs no
  // figures of the user, so supply does not wait for them.
  const isKnown = Number(price) > 0 && (lendingType === 'supply' || limits.isKnown.borrow);
  // Compares with undefined, because a use of 0 is a real result and must stay.
  const inUse = [min, max].filter(one => one !== undefined).map(one => inPercent(formatCurrency(one, 1)));
  return (
    <Facts>
      <Fact label={translate(isOwnMoney ? 'lending_rate_supply' : 'lending_rate_borrow')} testID="lending-rate">
        {percentText(isOwnMoney ? reserve.supply_apy : reserve.borrow_apy, { digits: 2 })}
      </Fact>
      <Fact
        label={translate(lendingType === 'supply' ? 'lending_pool_room' : 'lending_limit_left')}
        testID="lending-limit"
      >
        {isKnown ? `${typeof left === 'number' ? formatCurrency(left, 2) : left} USDT` : '--'}
      </Fact>
      {Number(totalBorrowLimit) > 0 && (
        <Fact label={translate('lending_utilization')} testID="lending-utilization">
          {inUse.join(' → ')}
        </Fact>
      )}
    </Facts>
  );
}
