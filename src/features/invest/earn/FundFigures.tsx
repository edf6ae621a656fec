import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Fact, Facts } from '@/ui/shared/Facts';
import type { EarnFund } from './records';

/** What a fund is and costs, as the servers say it. */
export const FundFigures = ({ fund }: { fund: EarnFund }) => (
  <>
    <Facts>
      <Fact label={translate('fund_assets')}>{fund.asset_under_management || '--'}</Fact>
      <Fact label={translate('fund_shares')}>{fund.tokens_issued || '--'}</Fact>
      <Fact label={translate('fund_management_fee')}>{fund.management_fee_per_day || '--'}</Fact>
      <Fact label={translate('fund_performance_fee')}>{fund.performance_fee || '--'}</Fact>
    </Facts>
    <AlertSection type="warning" hideCloseBtn content={translate('fund_can_lose')} />
  </>
);
