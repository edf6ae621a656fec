import { translate } from '@/i18n';
import { RootLink } from '@/ui/shared/RootLink';
import { FundFigures } from '../FundFigures';
import { FundItemActions } from '../fund-money';
import type { EarnFund } from '../records';

export const FundItemDetails = ({ fund }: { fund: EarnFund }) => (
  <>
    <FundFigures fund={fund} />
    <FundItemActions fund={fund} />
    <RootLink isTarget to={{ type: 'root.earnFundDetails', payload: { id: fund.id } }}>
      {translate('fund_page')}
    </RootLink>
  </>
);
