/*
 * Sums the user's position into four facts: supplied, average rate, borrowed and use of the limit.
 * Amounts are turned into USDT coin by coin, and debts are first estimated with the help of their
 * reserve. What weigh returns decides whether the first three show their numbers or dashes, and it
 * also feeds the status of the limit.
 */
import { useRatesMoment } from '@/core/accounts';
import { type Amount, formatFixedNumber, multiply } from '@/core/amounts';
import { inPercent, translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { useLendingAssetListMap } from '..';
import { statusColors } from '../health';
import {
  calculateEstimateBorrowAmount,
  calculateSuppliesTotalAPY,
  getStatus,
  getStatusColor,
  inUsdt,
  priceInUsdt,
  weigh,
} from '../maths';
import type { LendingPosition } from '../records';

const withUnit = (amount: Amount) => `${formatFixedNumber(amount)} USDT`;

/** All of it in a few figures. */
export function MyAssetsOverview({ deposits, borrows }: LendingPosition) {
  const reserves = useLendingAssetListMap();
  useRatesMoment();
  const earned = calculateSuppliesTotalAPY(deposits);
  // A year's earnings over the whole deposit: 8 USDT on 400 gives 0.02, which times 100 is shown
  // as 2 percent. With nothing deposited it is 0, which avoids dividing by zero.
  const avgAPR = earned && earned.totalDeposited > 0 ? earned.totalEarnedPerYear / earned.totalDeposited : 0;
  const totalSupply = (deposits ?? []).reduce(
    (sum, one) => sum + inUsdt(one.total_liquidity_amount_ceil, one.currency),
    0,
  );
  const totalBorrow = (borrows ?? []).reduce(
    (sum, one) => sum + inUsdt(calculateEstimateBorrowAmount(reserves[one.currency], one, one.currency), one.currency),
    0,
  );
  const weight = weigh({ deposits, borrows }, reserves, priceInUsdt);
  /** A sum without the coins whose price is missing would be too small. */
  const known = (text: string) => (weight ? text : '--');
  // The limit comes first, then the debt; getStatus and getStatusColor both take the pair in this
  // order. Both values are undefined without a weight.
  const use = [weight?.borrowLimit.toNumber(), weight?.borrowed.toNumber()] as const;
  return (
    <Card size="lg" testID="lending-my-overview">
      <Facts>
        <Fact label={translate('lending_total_supplied')}>{known(withUnit(totalSupply))}</Fact>
        <Fact label={translate('lending_average_rate')}>
          {known(inPercent(formatFixedNumber(multiply(avgAPR, 100))))}
        </Fact>
        <Fact label={translate('lending_total_borrowed')}>{known(withUnit(totalBorrow))}</Fact>
        <Fact label={translate('lending_limit_use')}>
          <VText bold color={statusColors[getStatusColor(...use)]}>
            {getStatus(...use)}
          </VText>
        </Fact>
      </Facts>
    </Card>
  );
}
