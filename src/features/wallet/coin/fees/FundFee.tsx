/*
 * Loads the funds and sums up their management and performance fees, each as a series of the
 * values that occur. Empty fees are dropped and a Set merges equal ones in order of first
 * appearance: "10%", "10%" and "15%" become "10%, 15%". With no fee left, the series is empty and
 * "--" takes its place.
 */
import { inSeries, translate } from '@/i18n';
import { useLoad } from '@/navigation/location/useLoad';
import { Card } from '@/ui/classic';
import { Fact, Facts } from '@/ui/shared/Facts';
import { Loaded } from '@/ui/shared/states/Loaded';
import { FeeSection } from './FeeSection';
import { fundFees } from './fundFees';

/** For coins in a fund. */
export function FundFee({ sortedOrder }: { sortedOrder: number }) {
  return (
    <FeeSection sortedOrder={sortedOrder} title={translate('earn')}>
      <Loaded {...useLoad(fundFees)} rows={2} rowHeight={60}>
        {funds => (
          <Card>
            <Facts>
              <Fact label={translate('fund_management_fee')}>
                {eachOnce(funds.map(fund => fund.management_fee_per_day))}
              </Fact>
              <Fact label={translate('fund_performance_fee')}>{eachOnce(funds.map(fund => fund.performance_fee))}</Fact>
            </Facts>
          </Card>
        )}
      </Loaded>
    </FeeSection>
  );
}

/** "0.01%", or "0.01%, 0.02%" where funds differ. */
const eachOnce = (fees: (string | undefined)[]) =>
  inSeries([...new Set(fees.filter(fee => !!fee))] as string[]) || '--';
